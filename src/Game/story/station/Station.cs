/// <summary>What the parts of the Station ask of the story and of the camera.</summary>
public static class Station
{
    /// <summary>The flag that says the lever has been pulled, in any story.</summary>
    public const string LitKey = "isFirstEnterSaveRoom";

    private const float CameraSpeed = 1;

    public static bool IsLit => GameAchievemntsController.data.GetIntValue(LitKey) != 0;

    /// <summary>The story has no chapter left that the tunnel could lead to.</summary>
    public static bool IsLastTrainIn => StoryController.currentStory?.caseData?.zoneList?.isPreCompleted == true;

    /// <summary>Sends the camera to a place with the HUD hidden. The returned wait ends at its arrival.</summary>
    public static Wait Look(SceneObject at)
    {
        bool hasArrived = false;
        CameraManager.Instance!.FollowToObject(at, isUnlim: false, CameraSpeed, () => hasArrived = true, isHideUI: true);
        return Wait.Until(() => hasArrived);
    }

    /// <summary>For a scene that the hero can only watch: the bell's rats may be about.</summary>
    public static Holds.Grip ShelterHero(object scene) => PlayerManager.instancePlayer!.immunity.Hold(scene);
}
