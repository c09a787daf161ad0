/*
 * Holds what the whole fruit lesson shares, such as its words, phrases, places and hosts, and
 * builds two of its activities. In one, fruit is picked from a tree for six hungry visitors; in
 * the other, word balloons drop their fruit into a boat. Both make their cards, pictures and
 * positions from Words, partly by index, so the order of that list matters. Each first fills a
 * part with its questions and nodes, then lays those same nodes out in a scene.
 */
namespace Kestova.Camps;

/// <summary>At the fruit stall: l to p, and what we like.</summary>
public sealed partial class C2_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sour, sweet, yum!", "🍋");

    /// <summary>
    /// Goes side by side with Hosts, eight entries each. V3, V4 and V6 also name their place in
    /// their own code, as Garden, Beach and Park, just like entries three, four and six here.
    /// </summary>
    public override Place[] Places => [Place.Market, Place.Market, Place.Garden, Place.Beach, Place.Farm, Place.Park, Place.Shop, Place.Garden];

    public override string[] Hosts => ["pip", "pip", "fox", "mei", "pip", "rabbit", "pip", "fox"];

    const string CutLemon = "cut lemon", Melon = "🍈", Nut = "walnut";

    /// <summary>
    /// The order is relied on: V3 counts its fruit by index, from 0 for lemon to 5 for peach, and
    /// other pictures choose theirs by a remainder of Words.Length.
    /// </summary>
    public override Word[] Words =>
    [
        new("lemon", CutLemon),
        new("mango", Mango),
        new("melon", Melon),
        new("nut", Nut),
        new("pear", Pear),
        new("peach", Peach),
    ];

    public override Phrase[] Phrases => ["Do you like lemons?", ("No, I don't!", "👎"), "Do you like peaches?", ("Yes, I do.", "👍")];

    /// <summary>Fruit of all kinds, in rows behind each other.</summary>
    Node Heap(float x, float y, float size, int rows = 2) => AsOne(Enumerable.Range(0, rows).SelectMany(row =>
        SideBySide(6, size * .78f).Select((side, i) => Pic(Words[(i * 5 + row * 2) % Words.Length].Picture, x + side + row % 2 * size * .35f, y - row * size * .42f, size).Turned(i * 67 % 40 - 20).Floating())));

    // In Grandma's tree grows everything. Who is hungry comes by, until the moon shines.
    public Node V3()
    {
        (int Fruit, int Count)[] growing = [(0, 3), (1, 2), (2, 2), (3, 4), (4, 3), (5, 2)];
        // Writes each fruit's index as often as it grows, which makes 16 entries: 0, 0, 0, 1, 1,
        // 2, 2, 3 and so on.
        int[] kinds = [.. growing.SelectMany(l => Enumerable.Repeat(l.Fruit, l.Count))];
        (string Who, string Line, string Fruit, Mood Hour)[] hungry =
        [
            ("grandma", "Grandma likes pears. Find them all!", "pear", Mood.Day),
            ("pip", "Pip wants lemons! Where are they?", "lemon", Mood.Day),
            ("bear", "Crack! Find all the nuts.", "nut", Mood.Evening),
            ("rabbit", "Pink and soft! Find all the peaches.", "peach", Mood.Evening),
            ("mouse", "m, m! Find all the mangoes.", "mango", Mood.Night),
            ("fox", "Big and round! Find all the melons.", "melon", Mood.Night),
        ];
        // Question i and visitor i come from the same row of hungry, so the two lists stay in
        // step.
        var part = new C2_L05_V3
        {
            problems = [.. hungry.Select(h => Ask(h.Line, h.Fruit))],
            hungry = [.. hungry.Select(h => Later(AsOne(
                Landscape(new(Place.Garden, h.Hour), 1.4f, 200, 60),
                Tree(h.Hour),
                Friend(h.Who, -750, Pose.Clap, h.Who == "mouse" ? 1.5f : 1.2f, -430).Feels(Feeling.Hungry))))],
        };
        // Steps of 7 through 16 entries meet each one once, since 7 and 16 share no factor; the
        // first six are lemon, nut, peach, melon, pear and mango. With a total of 14 the steps
        // would just go between entries 0 and 7.
        int[] mixed = [.. Enumerable.Range(0, kinds.Length).Select(i => kinds[i * 7 % kinds.Length])];
        part.items = [.. mixed.Select(i => new Card
        {
            _identifier = Words[i].Text,
            _sprite = Words[i].Picture,
            _wrongdescription = $"No, that's a {Words[i].Text}.",
            _wrongaudio = Spoken($"No, that's a {Words[i].Text}."),
        })];
        // Runs through mixed just as items does, so node i shows card i. The last sum staggers the
        // fruit: an x of 111 goes up by 22, 333 goes down by 22 and 555 goes up again.
        part.itemlist = [.. mixed.Zip(InRows(mixed.Length, 6, 222, 245, 240, 35), (kind, at) => Group(Words[kind].Text,
            at.X,
            at.Y + (Math.Abs(at.X) % 444 < 222 ? 22 : -22),
            205, 205, new Shape { Color = Color.Clear },
            Later(Group("right", 0, 0, 0, 0, new PopUp(), Pic("✨", 0, 0, 160).Leaves(.7f))),
            Named("fruit", Pic(Words[kind].Picture, 0, 0, Words[kind].Text == "melon" ? 300 : 215)),
            WrongSign(140)))];
        // Visitors come first, then the small dwellers, then the fruit that hides them. Every
        // third of 16 fruits has a dweller, at 0, 3, 6, 9, 12 and 15, which uses up the six
        // pictures; from 19 fruits on, the array would be overrun.
        return On(Place.Garden, Scene(part,
        [
            .. part.hungry,
            // Whoever lives there is seen when the fruit is gone.
            .. part.itemlist.Index().Where(item => item.Index % 3 == 0).Select((item, i) => Pic(new Sprite[] { "🪺", "🐛", "🐦", "🐞", "🐌", "🦋" }[i], item.Item.Position.X, item.Item.Position.Y, 125)),
            .. part.itemlist,
            part.mouth = Group("mouth", -720, 40, 0, 0),
        ]));

        // It grows dark with the garden.
        static Node Tree(Mood hour)
        {
            // Any hour but day and evening gets the night colour.
            Color light = hour switch { Mood.Day => Color.White, Mood.Evening => "#F2D2C6", _ => "#7C88C4" };
            return AsOne(
                Stroke("M 0 0 C 30 -200 -30 -330 20 -560", 190, "#9A6A4C", "#6E4434").At(230, -140),
                Near("crown", 50, 130, 1130).Lit(light),
                Near("crown", 620, 130, 1250).Lit(light),
                Near("crown", 330, 200, 1300).Lit(light));
        }
    }

    // The names on balloons fall into a boat, and what they mean stays there. Fox tries the lemon once more.
    public Node V7()
    {
        // The boat's middle. Both halves of the boat, the fruit and Fox are placed from it, so
        // they move together.
        const float x = 120, y = -310;
        // Nobody asks for the orange, so the last word isn't the only one left.
        var scene = TapAndSee([.. Words.Select(f => new Word(f.Text, f.Picture, $"I have a {f.Text}.", $"{f.Text[0]}, {f.Text[0]}! Find the word [{f.Text}].")), new("orange", "🍊")], Then.FallsIn);
        var part = scene.Get<CardOneTapDrop>()!;
        string[] order = ["mango", "melon", "nut", "pear", "peach", "lemon"];
        // Puts the questions in the order above and drops those for words not named there. First
        // throws if a word has no question.
        part.problems = [.. order.Select(word => part.problems.First(q => q._answer == word))];
        // Four cards go in the upper row and the rest 212 lower, shifted by 180: card 0 is at
        // (-295, 265), card 4 at (-115, 53).
        foreach (var (i, card) in part.cardTransList.Index()) (card.Position, card.Zoom) = (new(-295 + i % 4 * 355 + i / 4 * 180, 265 - i / 4 * 212), .85f);
        // One hidden piece per word, found by the word's name. The six fruits spread from x -180
        // to 420, evenly around the boat's 120, and every other one lies 26 higher. Just the lemon
        // brings Fox along.
        var load = AsOne(Words.Select((f, i) => Later(f.Text, AsOne(
            f.Text == "lemon" ? Friend("fox", x, Pose.Eat, 1.1f, y - 10, Lemon).Feels(Feeling.Sour) : null,
            Pic(f.Picture, x - 300 + i * 120, y + 140 + i % 2 * 26, 230).Turned(i * 67 % 40 - 20)))));
        // Nothing floats before him when he eats.
        load["lemon"].With(part.cardTransList.Select(card => new Instead { of = card }));
        // Goes by position: it hides whatever is the box's first child, and the boat is seen in
        // its place.
        scene["box"].Children[0].Hide();
        scene["box"]["anim"].Add(new Loads { Load = load });
        // The load lies between the boat and its front, so the fruit looks as if it were inside.
        // It is the same node that Loads was given.
        return On(Place.River, scene).In(Mood.Evening).Lying(AsOne(
            Landscape(new(Place.River, Mood.Evening), 1.4f, 150, 260),
            Flat("water", 0, -400, 2000, 460, "#5E8FE0"),
            Plank(-790, -400, 460, 110),
            Near("rowing boat", x, y, 940),
            load,
            Near("rowing boat front", x, y, 940),
            Friend("🦆", 830, Pose.Swim, .8f, -490)));
    }
}
