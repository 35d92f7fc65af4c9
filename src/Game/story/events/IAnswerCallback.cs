namespace GamePlayEvents;

/// <summary>Implemented by the object that opened a dialogue; it receives the chosen answer's callback text.</summary>
public interface IAnswerCallback
{
    /// <summary>Orders most things into their opened state.</summary>
    const string Open = "Open";

    void Call(string message);

    /// <summary>Whether <see cref="Call"/> acts on a message. The content check asks this of every answer.</summary>
    bool Understands(string message) => message == Open;
}
