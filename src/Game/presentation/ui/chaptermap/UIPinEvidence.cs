/// <summary>The pictures that lie beside one pin.</summary>
public sealed class UIPinEvidence : Component
{
    public static UIPinEvidence Make(SceneObject parent) => parent.Element("Evidence", rect => rect.Span()).Add<UIPinEvidence>();

    public void ShowEvidence(IEnumerable<EvidenceProps?>? evidences, SceneObject evidenceContainer)
    {
        foreach (var entry in evidences?.OfType<EvidenceProps>() ?? [])
        {
            var picture = Widgets.Picture(Object, entry.evidence, 0, 0, 0, 0);
            picture.TakeSpriteSize();
            picture.rect.anchoredPosition = entry.position;
            if (evidenceContainer != Object) picture.Object.SetParent(evidenceContainer, keepPlace: false);
        }
    }

    [Established]
    public List<EvidenceProps> GetEvidencesProps() =>
        [.. Object.GetAllBelow<Image>(inactive: true).Select(image => new EvidenceProps { evidence = image.sprite, position = image.rect.anchoredPosition })];

    [Established]
    public void DeleteAllEvidences()
    {
        foreach (var picture in UIPinConnections.GetChild(Object)) picture.Destroy();
    }
}
