/// <summary>Passes three events of a clip on to hooks; two others end the object.</summary>
public sealed class AnimationEventHelper : ClipListener
{
    public event Action? FirstEvent, SecondEvent, ThirdEvent;

    public void OnFirstEvent() => FirstEvent?.Invoke();

    public void OnSecondEvent() => SecondEvent?.Invoke();

    public void OnThirdEvent() => ThirdEvent?.Invoke();

    public void DestroyObject() => Object.Destroy();

    public void ReturnToPool() => ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);

    protected override void OnClipEvent(string name)
    {
        switch (name)
        {
            case nameof(OnFirstEvent): OnFirstEvent(); break;
            case nameof(OnSecondEvent): OnSecondEvent(); break;
            case nameof(OnThirdEvent): OnThirdEvent(); break;
            case nameof(DestroyObject): DestroyObject(); break;
            case nameof(ReturnToPool): ReturnToPool(); break;
        }
    }
}
