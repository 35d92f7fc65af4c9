/// <summary>One entry of an open drop-down list of the options.</summary>
public sealed class DropDownItem : Component, ISubmitNotice
{
    private Image selectedImage = null!;
    private DropDownInputHandler dropdownHandler = null!;

    /// <summary>The mark of the entry is the stud of its row.</summary>
    public static DropDownItem AddTo(Button entry, DropDownInputHandler handler) =>
        entry.Object.Add(new DropDownItem { selectedImage = entry.Object.Find("Mark")!.Get<Image>()!, dropdownHandler = handler });

    public void OnSubmit() => dropdownHandler.Close();

    public void SetSelectIco(bool isActive) => selectedImage.enabled = isActive;
}
