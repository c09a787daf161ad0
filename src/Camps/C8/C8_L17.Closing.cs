using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whose is it? The bear who is brought there shows it.
public sealed partial class C8_L17
{
    public Node V8()
    {
        const string daddy = "Daddy Bear", mummy = "Mummy Bear", baby = "Baby Bear";
        Node small = Goldilocks(100, Pose.WakeUp, 1.35f, -330);
        (string Line, string Who, string Reply, Node Page, Node Then)[] asked =
        [
            ("Whose porridge was too hot?", daddy, "It was too hot, but he never waits.",
                OnATable(Place.Kitchen, Pic(Hot, 0, 110, 620)),
                Low(Place.Kitchen, Daddy(-330, Pose.Mouth, 1.15f, -260).Feels(Feeling.Spicy), Pic("💨", -30, 330, 230).Floating().Comes(.3f), Pic(Hot, 380, 20, 560))),
            ("Whose bowl stood in the window?", mummy, "It was hers, and it was too cold.",
                Low(Place.LivingRoom, OpenWindow(0, 160, 760, 560, new(Place.Snow)), Pic(Cold, 0, 60, 430).Floating()).Bare(Furnishing.Window),
                Low(Place.LivingRoom, OpenWindow(330, 160, 700, 560, new(Place.Snow)), Pic(Cold, 330, 60, 400).Floating(), Mummy(-330, Pose.Shoulders, 1.02f, -260).Trembles(.3f)).Bare(Furnishing.Window)),
            ("Somebody ate it all up! Who had no lunch?", baby, "Now his bowl is a hat.",
                OnATable(Place.Kitchen, Pic("plain-bowl", 0, 30, 540)),
                Low(Place.Kitchen, Baby(0, Pose.Shrug, 1.45f, -260).OnFace(Pic("plain-bowl", 0, 0, 0).Turned(180), -.36f, .85f))),
            ("Whose little chair broke?", baby, "He sits on a pumpkin now.",
                Low(Place.LivingRoom, Broken(0, 40, 600)),
                Low(Place.LivingRoom, Pic("🎃", 0, -110, 400), Baby(0, Pose.Sit, 1.5f, -260))),
            ("Who sleeps in a bed as long as a bus?", daddy, "And his feet still stick out.",
                Low(Place.Bedroom, LongBed()).Bare(),
                Low(Place.Bedroom, LongBed(Daddy(-400, Pose.Stand, 1.05f, -330).Feels(Feeling.Asleep)), Pic("💤", -60, 360, 230).Floating().Comes(.3f)).Bare()),
            ("Who came in first, and was too tall for the door?", daddy, "He hit his head. Bump!",
                Low(Place.Forest, Pic("scenery/open cottage", 0, 130, 860), Pic("💥", 0, 130, 230).Floating()),
                Low(Place.Forest, Pic("scenery/open cottage", 260, 130, 860), Daddy(-260, Pose.Head, 1.15f, -260), Pic("💫", -260, 430, 230).Floating().Comes(.3f))),
            ("She woke up in the smallest bed. Whose was it?", baby, "Good morning! Do you like my ducks?",
                Low(Place.Bedroom, small).Bare(),
                Low(Place.Bedroom, Goldilocks(260, Pose.WakeUp, 1.35f, -330), Baby(-400, Pose.Cheer, 1.3f, -260), Pic("🦆", -130, -200, 230).Comes(.3f)).Bare()),
            ("Who cooked for everybody, with a bow on her head?", mummy, "She cooked it with her biggest spoon.",
                OnATable(Place.Kitchen, Pic("boiling-pot", 0, 80, 590)),
                Low(Place.Kitchen, Mummy(0, Pose.Cook, 1.02f, -260), Pic("💨", 330, 300, 260).Floating().Comes(.3f))),
            ("Who mended the chair with his big hammer?", daddy, "Now it has five legs.",
                OnATable(Place.Garden, Pic("🔨", 0, 40, 540)),
                Low(Place.Garden, Daddy(-300, Pose.Hold, 1.15f, -260, "🔨"), Pic(SmallChair, 300, 0, 520), Pic("stick", 320, -130, 260))),
            ("Who has a red bow on her hat, too?", mummy, "The bees love it.",
                OnATable(Place.Market, Pic("👒", 0, 30, 560)),
                Low(Place.Market, Family(Friend("🐻", 0, Pose.Cheer, 1.15f, -260, wears: "👒").Dressed("#FF8FB8", "#9B6BD6"), "mum"), Pic("🐝", 260, 330, 170).Floating().Moves(-260, 400, .1f, 1.5f), Pic("🐝", -330, 200, 150).Floating().Moves(300, 260, .1f, 1.5f))),
        ];
        const float card = 240;
        var book = SentenceBook.Whole;
        var letters = OneSize(asked.Select(a => a.Line), SentenceBook.Widest - 60, SentenceBook.Letters);
        (string Name, Sprite Picture)[] bears = [(daddy, DaddyBear), (mummy, MummyBear), (baby, BabyBear)];
        var part = new C8_L17_V8
        {
            right_clip = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},picture"))],
            dragItems = [.. bears.Select(b => new Card { _identifier = b.Name, _sprite = b.Picture })],
            dragItemList = [.. bears.Select(b => DragCard(b.Name, card, card, b.Picture).With(RightMark(card, card)))],
        };
        var picture = Group("picture", 0, 120, World.Width, 780,
        [
            new Shape { Color = Color.Clear },
            .. bears.Select(b => Later(b.Name, Group("then", 0, -120, World.Width, World.Height, WithEachQuestion(asked.Select(a => a.Who == b.Name ? book.Picture(a.Then) : AsOne())).Fill()))),
        ]);
        PlacesFor(part, picture);
        return WithCounter(On(Place.LivingRoom, Scene(part,
            WithEachQuestion(asked.Select(a => book.Picture(a.Page))).Fill(),
            picture,
            book.Paper(),
            WithEachQuestion(asked.Select(a => Text(a.Line, letters, 0, book.Line, SentenceBook.Widest, weight: 800))),
            AsOne(part.dragItemList.Select((bear, i) => Home(bear, 815, 260 - i * (card + 12)))))), part,
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                BigBed(0, Daddy(-390, Pose.Stand, .82f, -340).Feels(Feeling.Asleep), Mummy(-120, Pose.Stand, .78f, -330).Feels(Feeling.Asleep), Goldilocks(140, Pose.Stand, .75f, -300).Feels(Feeling.Asleep), Baby(370, Pose.Stand, 1, -270).Feels(Feeling.Asleep)),
                Friend("mouse", -780, Pose.Shrug, 1.1f)).Bare())
            .Ends("mouse", "And who ate up my popcorn?");
    }

    static Node Low(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.3f, 0, 60, Group("there", 0, -100, 0, 0, with));

    static Node OnATable(Place place, Node thing) => Low(place, TableEdge(-130, "#FFC58A"), thing);

    // It goes from one side of the room to the other.
    static Node LongBed(Node? who = null) => AsOne(
        Box(-870, 10, 70, 520, 24, "#C98E5C", "#A9704A"),
        Box(-440, 0, 560, 190, 80, Color.White, "#E3EAF7"),
        who,
        Duvet(60, -150, 1500, 260, "#7FB8FF"),
        AsOne(new[] { 750, 880 }.Select(x => AsOne(Oval(x, 10, 130, 200, "#9B6238", "#7A4A28"), Oval(x, -10, 70, 90, "#E9B98C", "#D49A6A")).Wobbles(5, .3f))));
}
