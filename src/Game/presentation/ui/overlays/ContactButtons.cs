/// <summary>Buttons that lead out of the game: to a page, or to a mail to its makers.</summary>
public sealed class ContactButtons : Component
{
    private const string FeedbackSubject = "QVR Feedback";

    /// <summary>Without an address the button for mails has no place.</summary>
    public static bool hasFeedbackAddress => ServiceSettings.Current.feedbackAddress != "";

    public void OpenUrl(string url) => WebAddress.Open(url);

    public void SenAmail() => WebAddress.Open(MailTo(ServiceSettings.Current.feedbackAddress));

    public static string MailTo(string address) => $"mailto:{address}?subject={MyEscapeURL(FeedbackSubject)}&body={MyEscapeURL("")}";

    public static string MyEscapeURL(string url) => System.Net.WebUtility.UrlEncode(url).Replace("+", "%20", StringComparison.Ordinal);
}
