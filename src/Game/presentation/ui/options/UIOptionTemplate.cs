/// <summary>A page on the stack of the options screen.</summary>
public abstract class UIOptionTemplate : Component
{
    public UIOptionsScreen? root;

    public void Init(UIOptionsScreen root) => this.root = root;

    public virtual void Show() { }

    /// <param name="isDisableOject">False leaves the page visible below the one that it opens.</param>
    public virtual void Hide(bool isDisableOject) { }

    public virtual void CloseCurrentOption() => root?.CloseCurrentOption();

    /// <summary>Called in place of <see cref="Hide"/> when the page refuses to be left.</summary>
    public virtual void CantHideOption() { }

    public virtual bool IsCanHide() => true;

    /// <summary>Takes back what was not saved. Called when the screen is hidden from outside, where no question can be asked.</summary>
    public virtual void DropChanges() { }
}
