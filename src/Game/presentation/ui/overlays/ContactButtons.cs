/// <summary>Buttons that open a web page or a mail to the developers.</summary>
public sealed class ContactButtons : Component
{
    private const string FeedbackSubject = "QVR Feedback";

    public void OpenUrl(string url) => WebAddress.Open(url);

    public void SenAmail() => WebAddress.Open(MailTo(ServiceSettings.Current.feedbackAddress));

    public static string MailTo(string address) => $"mailto:{address}?subject={MyEscapeURL(FeedbackSubject)}&body={MyEscapeURL("")}";

    public static string MyEscapeURL(string url) => System.Net.WebUtility.UrlEncode(url).Replace("+", "%20", StringComparison.Ordinal);
}
