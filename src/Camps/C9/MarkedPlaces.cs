namespace Kestova.Camps;

/// <summary>
/// Places are told one after the other, and the "mark" of each lights up meanwhile; then things are dragged there. Marks count through the children of "Panel" and of "Main".
/// </summary>
public abstract class MarkedPlaces : CardDragPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section. It goes on counting with the questions.</summary>
    public int sectionNo;

    protected Node[] Marked => [.. Node["Panel"].Children, .. Node["Main"].Children];

    protected bool IsTelling => sectionNo < contentList.Length;

    public override IEnumerable<string> Lacks()
    {
        if (contentList.Length == 0 || clipList.Length < contentList.Length) yield return "sections, with a clip for each";
        foreach (var name in new[] { "Panel", "Main" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>Which of the marked things is this section about?</summary>
    protected virtual int MarkOf(int section) => section;

    protected void ShowMark(int section) => Marked.ElementAtOrDefault(MarkOf(section))?.Child("mark")?.Show();

    protected void ClearMark()
    {
        foreach (var thing in Marked) thing.Child("mark")?.Hide();
    }

    protected virtual Steps PlayContent()
    {
        Buttons(false);
        ShowMark(sectionNo);
        yield return Narrate(contentList[sectionNo], clipList[sectionNo]);
        Buttons(true);
    }

    public override void NextQuestion()
    {
        Buttons(false);
        ClearMark();
        sectionNo++;
        if (IsTelling) Begin(PlayContent());
        else AskNext();
    }

    /// <summary>All places are told.</summary>
    protected virtual void AskNext() => base.NextQuestion();

    public override void PreviousQuestion()
    {
        Buttons(false);
        ClearMark();
        sectionNo = Math.Max(0, sectionNo - 1);
        Begin(PlayContent());
    }

    public override void Refresh()
    {
        if (IsTelling) Begin(PlayContent());
        else base.Refresh();
    }

    /// <summary>A place that lights up, and where things come to lie: <paramref name="things"/> are called by their cards.</summary>
    public static Node PlaceFor(string name, float x, float y, float width, float height, IEnumerable<IPiece> look, params IEnumerable<Node> things) => Group(name, x, y, width, height,
    [
        new Shape { Color = Color.Clear },
        Later(Named("mark", Group("", 0, 0, width + 30, height + 30,
            new Shape { Color = Color.Yellow.Fade(.3f), Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false }, new PopUp()))),
        .. look,
        .. things.Select(Later),
    ]);

    /// <summary>A thing to drag, as it is.</summary>
    public static Node Loose(string name, Sprite picture, float size) => Group(name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(picture, 0, 0, size), WrongSign(size * .6f));

    /// <summary>What is dragged, where it lies at first, and where it goes.</summary>
    public IEnumerable<Node> Lying(IReadOnlyList<(string Name, Sprite Picture)> things, float size, IEnumerable<Vector2> at, IEnumerable<Node> places)
    {
        dragMode = ITemDragDropMode.SlotMultiItem;
        dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        dragItemList = [.. things.Select(t => Loose(t.Name, t.Picture, size))];
        PlacesFor(this, [.. places]);
        return dragItemList.Zip(at, (thing, place) => Group($"home of {thing.Name}", place.X, place.Y, size, size, thing));
    }
}
