namespace Engine;

/// <summary>Switching and destroying, with the hooks that follow from it.</summary>
public sealed partial class SceneObject
{
    /// <summary>Switches the object; everything below whose activity changes runs its enabled or disabled hooks inside this call.</summary>
    public void SetActive(bool on)
    {
        if (active == on) return;
        active = on;
        above?.rect?.ChildrenChanged();
        RefreshActivity();
    }

    /// <summary>The object counts as gone from now on; its last hooks run at the frame's end.</summary>
    public void Destroy()
    {
        if (!exists || isRoot) return;
        MarkGone();
        above?.rect?.ChildrenChanged();
        World.DestroyLater(this);
    }

    /// <summary>Destroys the object after so many seconds of game time.</summary>
    public void Destroy(float seconds) => World.DestroyAfter(this, seconds);

    private void MarkGone()
    {
        exists = false;
        foreach (var component in componentList) component.isRemoved = true;
        foreach (var child in childList) child.MarkGone();
    }

    internal void EnterWorld()
    {
        isInWorld = true;
        foreach (var component in componentList) World.Enter(component);
        foreach (var child in childList) child.EnterWorld();
    }

    /// <summary>Runs the last hooks, from the top down, and takes the object out of the tree.</summary>
    internal void Dissolve()
    {
        MarkGone();
        active = false;
        RefreshActivity();
        RunDestroyed();
        above?.childList.Remove(this);
        above = null;
    }

    internal void Dissolve(Component component)
    {
        component.SetRunning(false);
        component.StopRoutines();
        component.RunDestroyed();
        componentList.Remove(component);
    }

    /// <summary>
    /// Cuts all links of a dissolved tree. Buffers and pools remember single colliders and
    /// sounds, and each would keep its whole scene in memory.
    /// </summary>
    internal void FallApart()
    {
        foreach (var child in childList) child.FallApart();
        childList.Clear();
        componentList.Clear();
        above = null;
    }

    private void RunDestroyed()
    {
        for (int i = 0; i < componentList.Count; i++) componentList[i].RunDestroyed();
        WalkChildren(static child => child.RunDestroyed());
        isInWorld = false;
    }

    /// <summary>Creates all components of a tree before enabling any. Hooks may switch, move and destroy objects, so each step checks again.</summary>
    internal void RefreshActivity()
    {
        bool now = isInWorld && active && (isRoot || above is { isActiveInScene: true });
        if (now == isActiveInScene) return;
        using var unseeded = GameRandom.Scope(GameRandom.common);   // a changed component must not change what a seed builds
        if (now)
        {
            MarkActive();
            CreateAll();
            EnableAll();
        }
        else
        {
            MarkInactive();
            DisableAll();
        }
    }

    private void MarkActive()
    {
        isActiveInScene = true;
        foreach (var child in childList) if (child.active) child.MarkActive();
    }

    private void MarkInactive()
    {
        isActiveInScene = false;
        foreach (var child in childList) if (child.isActiveInScene) child.MarkInactive();
    }

    private void CreateAll()
    {
        for (int i = 0; i < componentList.Count && isActiveInScene; i++) componentList[i].Create();
        WalkChildren(static child => { if (child.isActiveInScene) child.CreateAll(); });
    }

    private void EnableAll()
    {
        for (int i = 0; i < componentList.Count && isActiveInScene; i++)
            if (componentList[i] is { isCreated: true, enabled: true, isRemoved: false } component) component.SetRunning(true);
        WalkChildren(static child => { if (child.isActiveInScene) child.EnableAll(); });
    }

    private void DisableAll()
    {
        for (int i = 0; i < componentList.Count && !isActiveInScene; i++)
        {
            componentList[i].SetRunning(false);
            componentList[i].StopRoutines();
        }
        WalkChildren(static child => { if (!child.isActiveInScene) child.DisableAll(); });
    }

    /// <summary>Visits the children, and restarts when a hook has moved one away, so that none is missed. No hook runs twice.</summary>
    private void WalkChildren(Action<SceneObject> visit)
    {
        for (int i = 0; i < childList.Count; i++)
        {
            var child = childList[i];
            visit(child);
            if (i >= childList.Count || childList[i] != child) i = -1;
        }
    }
}
