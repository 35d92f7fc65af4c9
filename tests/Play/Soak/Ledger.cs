/// <summary>
/// What the game promises its player: a continued story is the one that was saved last, and a return to the Station brings back what he carried out of it.
/// </summary>
internal sealed class Ledger(Tally luggage, Tally flags)
{
    public const string Station = "SaveRoom";

    private const float FullMind = 100;

    /// <summary>What a return to the Station brings, as the last save has it and as it would be now.</summary>
    private Holdings carriedOutBySave = new(), carriedOut = new();

    /// <summary>What of it he has used up, paid with or sold.</summary>
    private Tally spentBySave = Tally.None, spent = Tally.None;

    private Tally seenLuggage = luggage;

    /// <summary>What he has after the next load.</summary>
    public Holdings Saved { get; private set; } = new() { Luggage = luggage, Flags = flags };

    /// <summary>A checkpoint: the travel diary, a zone's luggage hatch, every few new rooms.</summary>
    public void Save(Holdings now) => (Saved, carriedOutBySave, spentBySave) = (now, carriedOut, spent);

    /// <summary>Through an exit. What lies about stays behind.</summary>
    /// <param name="returnsTo">The chapter that a death leads back to.</param>
    public void Leave(Holdings now, string zone, int chapter, int returnsTo)
    {
        if (zone != Station) (carriedOut, spent) = (now with { Chapter = returnsTo }, Tally.None);
        Save(now with { Floor = Tally.None, Zone = zone, Chapter = chapter });
    }

    /// <summary>What a god has done to mind and body doesn't outlast his fight; what was cured in it stays away.</summary>
    public void Win(Holdings now) =>
        Save(now with { Floor = Tally.None, Zone = Station, Mind = Saved.Mind, Effects = Saved.Effects.AtMost(now.Effects) });

    public void Spend(string thing)
    {
        if (spent[thing] < carriedOut.Bag[thing]) spent += new Tally([(thing, 1)]);
    }

    /// <summary>A thing that has changed its side is neither lost by a return to the Station nor brought back a second time. Found ones go first.</summary>
    public void CloseLuggage(Holdings now)
    {
        var (putIn, takenOut) = ((now.Luggage - seenLuggage).Gains, (seenLuggage - now.Luggage).Gains);
        carriedOut = carriedOut with { Bag = carriedOut.Bag + takenOut - putIn.AtMost((carriedOut.Bag - now.Bag - spent).Gains) };
        seenLuggage = now.Luggage;
    }

    /// <summary>Used things come back; what was found since is lost, unless it was put into the luggage.</summary>
    public void ReturnToStation(Holdings now)
    {
        spent = Tally.None;
        var brought = carriedOut with { Worn = null, Luggage = now.Luggage, Floor = Tally.None, Zone = Station };
        Save(brought with { Mind = Saved.Mind, Effects = Saved.Effects, Flags = Saved.Flags });
    }

    /// <summary>What the old hero carried joins the luggage; his money is gone.</summary>
    public void BeginStory(string zone, int chapter)
    {
        (carriedOut, spent) = (new(), Tally.None);
        Save(new() { Luggage = Saved.Luggage + Saved.Bag, Flags = Saved.Flags, Mind = FullMind, Zone = zone, Chapter = chapter });
    }

    /// <summary>What was not saved is forgotten.</summary>
    public void Load() => (carriedOut, spent, seenLuggage) = (carriedOutBySave, spentBySave, Saved.Luggage);
}
