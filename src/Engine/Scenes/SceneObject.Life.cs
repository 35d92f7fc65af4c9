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
        if (!Exists || isRoot) return;
        MarkGone();
        above?.rect?.ChildrenChanged();
        World.DestroyLater(this);
    }

    /// <summary>Destroys the object after so many seconds of game time.</summary>
    public void Destroy(float seconds) => World.DestroyAfter(this, seconds);

    private void MarkGone()
    {
        Exists = false;
        foreach (var component in components) component.isRemoved = true;
        foreach (var child in children) child.MarkGone();
    }

    internal void EnterWorld()
    {
        isInWorld = true;
        foreach (var component in components) World.Enter(component);
        foreach (var child in children) child.EnterWorld();
    }

    /// <summary>Runs the last hooks, from the top down, and takes the object out of the tree.</summary>
    internal void Dissolve()
    {
        MarkGone();
        active = false;
        RefreshActivity();
        RunDestroyed();
        above?.children.Remove(this);
        above = null;
    }

    internal void Dissolve(Component component)
    {
        component.SetRunning(false);
        component.StopRoutines();
        component.RunDestroyed();
        components.Remove(component);
    }

    /// <summary>
    /// Cuts all links of a dissolved tree. Buffers and pools remember single colliders and
    /// sounds, and each would keep its whole scene in memory.
    /// </summary>
    internal void FallApart()
    {
        foreach (var child in children) child.FallApart();
        children.Clear();
        components.Clear();
        above = null;
    }

    private void RunDestroyed()
    {
        for (int i = 0; i < components.Count; i++) components[i].RunDestroyed();
        WalkChildren(static child => child.RunDestroyed());
        isInWorld = false;
    }

    /// <summary>Creates all components of a tree before enabling any. Hooks may switch, move and destroy objects, so each step checks again.</summary>
    internal void RefreshActivity()
    {
        bool now = isInWorld && active && (isRoot || above is { isActiveInScene: true });
        if (now == isActiveInScene) return;
        using var unseeded = GameRandom.Scope(GameRandom.Common);   // a changed component must not change what a seed builds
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
        foreach (var child in children) if (child.active) child.MarkActive();
    }

    private void MarkInactive()
    {
        isActiveInScene = false;
        foreach (var child in children) if (child.isActiveInScene) child.MarkInactive();
    }

    private void CreateAll()
    {
        for (int i = 0; i < components.Count && isActiveInScene; i++) components[i].Create();
        WalkChildren(static child => { if (child.isActiveInScene) child.CreateAll(); });
    }

    private void EnableAll()
    {
        for (int i = 0; i < components.Count && isActiveInScene; i++)
            if (components[i] is { isCreated: true, enabled: true, isRemoved: false } component) component.SetRunning(true);
        WalkChildren(static child => { if (child.isActiveInScene) child.EnableAll(); });
    }

    private void DisableAll()
    {
        for (int i = 0; i < components.Count && !isActiveInScene; i++)
        {
            components[i].SetRunning(false);
            components[i].StopRoutines();
        }
        WalkChildren(static child => { if (!child.isActiveInScene) child.DisableAll(); });
    }

    /// <summary>Visits the children, and restarts when a hook has moved one away, so that none is missed. No hook runs twice.</summary>
    private void WalkChildren(Action<SceneObject> visit)
    {
        for (int i = 0; i < children.Count; i++)
        {
            var child = children[i];
            visit(child);
            if (i >= children.Count || children[i] != child) i = -1;
        }
    }
}
