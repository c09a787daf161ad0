using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>A card that says itself whether it was right or wrong.</summary>
    public static Card Replying(string name, Sprite picture, string right, string wrong) => new()
    {
        _identifier = name, _sprite = picture,
        _rightdescription = right, _rightaudio = Spoken(right),
        _wrongdescription = wrong, _wrongaudio = Spoken(wrong),
    };

    /// <summary>Friends sit at their plates, and each line brings something to two of them: <c>("The rabbit …", "carrot,rabbit,bone,dog")</c>.</summary>
    public static Node Serve(IReadOnlyList<Card> food, IReadOnlyList<string> guests, params IEnumerable<(string Line, string Answer)> questions) =>
        DragThem(Script(new GladTwoDragPart { dragMode = ITemDragDropMode.Return }), food, [.. guests.Select(guest => Group(guest, 0, 0, 420, 430,
            Friend(guest, 0, size: .8f, y: -190),
            Panel("table", 0, -145, 420, 170, "#C98E5C").Wooden(),
            Group("plate", 0, -130, 290, 150, new Shape { Oval = true, Color = Color.White, Border = 14, BorderColor = "#BFE0FF" }),
            // Who is fed by hand finds it on the plate.
            Group("gap", 0, -115, 150, 150, Group("reach", 0, 115, 420, 430, new Shape { Color = Color.Clear }))))], questions);

    /// <summary>Things lie about, and each belongs into one of the places. The child chooses the order.</summary>
    public static Node TidyUp(string line, params IReadOnlyList<(Sprite Place, Sprite[] Things)> places)
    {
        // First things first, so that neighbours belong to different places.
        var things = places.SelectMany((place, at) => place.Things.Select((thing, i) => (Thing: thing, Place: at, Turn: i))).OrderBy(t => t.Turn).ToArray();
        var size = Math.Min(210, 1640f / things.Length - 30);
        var part = Script(new TidyUpPart { dragMode = ITemDragDropMode.SlotMultiItem });
        return DragThem(part, [.. things.Select((t, i) => new Card { _identifier = Letter(i), _sprite = t.Thing })],
            [.. things.Select(t => Taker(t.Thing.Name, t.Thing, size, WrongSign(size * .6f)))],
            [.. places.Select((place, i) => Group(Letter(i), 0, 0, Math.Min(560, 1700f / places.Count), 400,
            [
                new Shape { Color = Color.Clear },
                Pic(place.Place, 0, -18, 350),
                .. place.Things.Zip(SideBySide(place.Things.Length, 130), (thing, x) => Later(Pic(thing, x, -120, 140))),
            ]))],
            (line, $"{string.Concat(things.Select((_, i) => Letter(i)))},{string.Concat(things.Select(t => Letter(t.Place)))}"));

        static string Letter(int i) => $"{(char)('a' + i)}";
    }

    /// <summary>
    /// A friend goes shopping, and the child keeps the shop: says yes or no, and puts what the friend wants into the basket. Each wish names one of the goods.
    /// </summary>
    public static Node GoShopping(string who, IReadOnlyList<(string Name, Sprite Picture)> goods, params IReadOnlyList<(string Line, string Wants)> wishes)
    {
        var size = Math.Min(230, 1050f / ((goods.Count + 1) / 2) - 30);
        Node[] things = [.. goods.Select(g => Taker(g.Name, g.Picture, size))];
        var basket = Group("basket", -250, -170, 300, 300, new Shape { Color = Color.Clear }, Pic("🧺", 0, 0, 300));
        Card[] answers = [Replying("yes", "👍", "Great! One, please.", ""), Replying("no", "👎", "", "Oh, what a pity!")];
        var part = Script(new ShopPart
        {
            dragMode = ITemDragDropMode.ReturntoOriginalPos,
            dragItems = [.. goods.Select(g => new Card { _identifier = g.Name })], dragItemList = things,
            slotItems = [new() { _identifier = "basket", _rightaudio = Spoken("Thank you.", who) }], slotItemList = [basket],
            cards = answers,
            cardTransList = [.. answers.Select((a, i) => Panel(a._identifier, 250 + i * 300, -235, 260, 170, Color.White, Pic(a._sprite, -60, 0, 110), Text(a._identifier, 66, 55, 0, 130, weight: 800)))],
            problems = [.. wishes.Select(w => Ask(w.Line, $"{w.Wants},basket", $"No, thank you. I'd like the {w.Wants}, please."))],
        });
        foreach (var question in part.problems) (question._questionAudio, question._wrongAudio) = (Spoken(question._questionText!, who), Spoken(question._wrongDescription!, who));
        (answers[0]._rightaudio, answers[1]._wrongaudio) = (Spoken("Great! One, please.", who), Spoken("Oh, what a pity!", who));
        return On(Place.Shop, Scene(part, [.. wishes.Select(_ => Customer()), basket,
            Group("shelf", 400, 185, 1060, 560, new Shape { Color = "#C98E5C", Bottom = "#B97B4B", Radius = 40, Shadow = 12, Touchable = false }, new Surface { Material = Material.Timber },
                Group("goods", 0, 0, 1040, 540, [new Grid { Columns = (goods.Count + 1) / 2, Cell = new(size, size), Spacing = new(24, 24) }, .. things.Select(t => Home(t))])),
            .. part.cardTransList]));

        Node Customer() => Later(Group("customer", 0, 0, World.Width, World.Height,
            Group("person", 0, 0, World.Width, World.Height, Look("normal", Pose.Stand), Look("right", Pose.Cheer), Look("dislike", Pose.Think), Look("false", Pose.Wave), Look("thank", Pose.Hold)),
            Group("checking", -430, 330, 150, 150, new PopUp(), Pic("❓", 0, 0, 150))));

        Node Look(string name, Pose pose) => Later(Group(name, 0, 0, World.Width, World.Height, Friend(who, -660, pose)));
    }
}
