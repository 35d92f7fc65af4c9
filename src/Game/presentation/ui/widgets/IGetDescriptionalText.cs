/// <summary>Gives the <see cref="UIDescriptionElement"/> of its object a text that changes.</summary>
public interface IGetDescriptionalText
{
    string getDescriptionalText { get; }
}
