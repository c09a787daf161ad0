namespace Kestova.Camps;

/// <summary>Dip the brush into the colour that is named, then touch the thing. Thing i is the answer of section i.</summary>
public abstract class ColouringPart : IntroPart
{
    const int None = -1;

    public Node[] itemsTrans = [];

    /// <summary>The pots; the first child of each is its wrong sign.</summary>
    public Node[] colorsTrans = [];

    /// <summary>The brush: its first child is clean, the others are dipped in colour 0, 1 …</summary>
    public Node? brushTrans;

    public Node? wrongSignTrans;

    /// <summary>What the brush leaves elsewhere, one with each thing.</summary>
    public Node[] splashes = [];

    int _selectedColor = None;

    /// <summary>The right pot for each section.</summary>
    protected abstract int[] Colours { get; }

    /// <summary>What is in the pots.</summary>
    protected virtual string[] Paints => ["red", "blue", "orange", "yellow", "green", "purple"];

    public override Steps Init()
    {
        yield return 1.5f;
        sectionNo = 0;
        Ask();
    }

    /// <summary>The last thing is painted.</summary>
    protected virtual void Finish() => After(.5f, EndPart);

    void Ask()
    {
        _selectedColor = None;
        InitBrush();
        PlayContent(sectionNo);
    }

    /// <summary>A clean brush, or one that is dipped into a colour.</summary>
    void InitBrush(int colour = None) => brushTrans?.Children.ShowOnly(colour + 1);

    protected override void OnFrame()
    {
        if (sectionNo >= Colours.Length) return;
        Shared.Beckon(() => _selectedColor == None ? colorsTrans[Colours[sectionNo]] : itemsTrans[sectionNo]);
        if (!World.Pointer.IsDown) return;
        brushTrans?.Show();
        brushTrans?.PointAt(World.Pointer.Position);
    }

    public void ClickColor(int colorIdx)
    {
        if (sectionNo >= Colours.Length || _selectedColor != None) return;
        if (colorIdx == Colours[sectionNo]) InitBrush(_selectedColor = colorIdx);
        else
        {
            InitBrush();
            Wrong(colorsTrans[colorIdx][0], colorsTrans[colorIdx]);
        }
    }

    public void ClickItem(int btnIdx)
    {
        if (sectionNo >= Colours.Length || _selectedColor == None) return;
        if (btnIdx != sectionNo)
        {
            Wrong(wrongSignTrans, itemsTrans[btnIdx]);
            return;
        }
        Reveal(itemsTrans[btnIdx]);
        sectionNo++;
        if (sectionNo < Colours.Length) Ask();
        else Finish();
    }

    protected virtual void Reveal(Node item)
    {
        item["pale"].Hide();
        item["right"].Show();
        item.Shine();
        splashes.ElementAtOrDefault(sectionNo)?.Show();
        // It comes alive for a moment, each in its own way.
        var thing = item["right"];
        var (x, y, turn, with, sound) = Ways.GetValueOrDefault(thing.Get<Picture>()?.Sprite?.Name ?? "", (0, 46, 0, "", "fx:pop"));
        World.Play(sound, .6f);
        if (turn == 0) thing.Shake(10, .8f, 3);
        else thing.TurnTo(turn, .4f).Then(() => thing.TurnTo(0, .4f));
        thing.MoveTo(new Vector2(x, y), .4f).Ease(Ease.Out).Then(() => thing.MoveTo(Vector2.Zero, .4f).Ease(Ease.Bounce));
        if (with == "") return;
        var puff = item.Add(Pic(with, 0, item.Height * .42f, item.Height * .4f, new Springy()));
        After(1.1f, puff.Destroy);
    }

    // How far it goes, how it turns, what comes out of it, and what is heard.
    static readonly Dictionary<string, (float X, float Y, float Turn, string With, string Sound)> Ways = new()
    {
        ["🐸"] = (0, 130, 0, "", "fx:bounce"),
        ["🐳"] = (0, 24, 0, "💦", "fx:splash"),
        ["🐟"] = (-70, 20, 0, "🫧", "fx:splash"),
        ["🚙"] = (-90, 0, 0, "💨", "fx:roll"),
        ["🚗"] = (-90, 0, 0, "💨", "fx:roll"),
        ["🪁"] = (50, 90, 25, "", "fx:whoosh"),
        ["🎈"] = (0, 110, 0, "", "fx:whoosh"),
        ["⭐"] = (0, 60, 180, "✨", "fx:star"),
        ["🏀"] = (0, 120, 180, "", "fx:bounce"),
        ["⚽"] = (0, 120, 180, "", "fx:bounce"),
        ["🪀"] = (0, -70, 180, "", "fx:roll"),
        ["🍎"] = (60, 0, -180, "", "fx:roll"),
        ["🍊"] = (60, 0, -180, "", "fx:roll"),
        ["🍅"] = (60, 0, -180, "", "fx:roll"),
        ["🐥"] = (0, 80, 0, "🎵", "fx:birds"),
        ["🦀"] = (-80, 0, 0, "", "fx:tap"),
    };

    /// <summary>Pots and a brush on a low bench, and behind it large things without their colours; each line asks for one of them, and is told in a place of its own.</summary>
    /// <param name="friend">Who stands beside the bench.</param>
    /// <param name="things">Those without a line come last, one for each line: it lies beside what that asks for.</param>
    public Node Picture(Node friend, params IReadOnlyList<(Sprite Thing, string Line, Place Place)> things)
    {
        const float size = 620;
        var asked = things.Where(t => t.Line != "").ToArray();
        Tell(this, [.. asked.Select(t => t.Line)]);
        itemsTrans = [.. things.Select((t, i) => Group($"{t.Thing.Name} {i}", 0, 0, size, size,
            new Shape { Color = Color.Clear },
            Pale(t.Thing, size),
            Later("right", Pic(t.Thing, 0, 0, size)),
            WrongSign(size * .6f)).Calls(ClickItem, i))];
        colorsTrans = Pots(Paints);
        Node[] places = [.. asked.Select((t, i) => Later(Landscape(new(t.Place), 1.2f, i % 3 * 200 - 200, 60)))];
        return Scene(this,
        [
            AsOne(places),
            friend,
            Group("things", 0, 0, World.Width, World.Height, [new HoldsAnswers(), new ThingsToPaint { things = itemsTrans, places = places }, .. itemsTrans]),
            Group("pots", 0, 0, World.Width, World.Height, [Plank(-440, -375, 60, 80), Plank(700, -375, 60, 80), Plank(130, -338, 1290, 44), .. colorsTrans.Select((pot, i) => pot.Calls(ClickColor, i))]),
            wrongSignTrans = WrongSign(170),
            brushTrans = Brush(Paints),
        ]);
    }

    /// <summary>A thing that waits for its colour.</summary>
    internal static Node Pale(Sprite thing, float size) =>
        Group("pale", 0, 0, size, size, [.. Outline(thing, size), Group("blank", 0, 0, size, size, new Picture(thing) { IsBlank = true, Touchable = false })]);

    // Something dark around it, since it is as pale as the sky.
    static IEnumerable<Node> Outline(Sprite thing, float size) => Enumerable.Range(0, 8).Select(i =>
        Named("outline", Pic(thing, 9 * MathF.Cos(i * MathF.PI / 4), 9 * MathF.Sin(i * MathF.PI / 4), size).Lit(Color.Black.Fade(.25f))));
}
