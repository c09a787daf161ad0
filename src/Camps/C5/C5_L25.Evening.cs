using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The cuckoo's afternoon, and its way home.
public sealed partial class C5_L25
{
    // Each of them is at home, and the cuckoo tries out what they have.
    static Node Animals()
    {
        var (octopus, elephant, shark, deer) = (Friend("🐙", -230, Pose.Stand, 2, -430), Friend("🐘", -330, Pose.Stand, 1.9f, -430), Friend("🦈", -230, Pose.Stand, 2, -330), Friend("🦌", -230, Pose.Stand, 1.5f, -430));
        return TestYesNo(
                ("The camel has two humps. Is that right?", true, "Yes, it has two humps.", Page(Place.Desert,
                    Friend("🐫", -230, Pose.Stand, 1.6f, -430),
                    LeadsTo(Bird(-318, 0, .7f, Pose.Cheer)))),
                ("The octopus has six arms. Is that right?", false, "No, it has eight arms.", Page(Place.UnderSea,
                    octopus,
                    LeadsTo(new Instead { of = octopus }, Friend("🐙", -230, Pose.Cheer, 2, -430), Pic("🫧", -700, 130, 330).Comes(.3f)))),
                ("The elephant has a trunk. Is that right?", true, "Yes, it has a long trunk.", Page(Place.Meadow,
                    elephant,
                    LeadsTo(new Instead { of = elephant }, Friend("🐘", -230, Pose.Wash, 1.9f, -430), Bird(330, -400, 1, Pose.Cheer), Pic("💦", 330, 60, 330).Comes(.4f)))),
                ("The shark has feathers. Is that right?", false, "No, the duck has feathers.", Page(Place.OpenSea,
                    shark,
                    LeadsTo(new Instead { of = shark }, Friend("🦈", -500, Pose.Laugh, 1.5f, -400), Friend("🦆", 200, Pose.Cheer, 1.3f, -300).Floating(), Pic("🫧", 230, 260, 260).Comes(.3f)))),
                ("The deer has long legs. Is that right?", true, "Yes, it has long legs.", Page(Place.Forest,
                    deer,
                    LeadsTo(new Instead { of = deer }, Friend("🦌", -230, Pose.Jump, 1.4f, -400), Bird(-230, -430, .7f, Pose.Wave)))))
            .Opens(("🐦 happy", "The world is big! Who lives here? Say yes or no.", Page(Place.Jungle,
                Bird(-330, -400, 1.8f, Pose.Cheer),
                Friend("🐘", 430, Pose.Wave, 1.5f, -400))));
    }

    // The cuckoo looks for a nest in their hair.
    static Node Wedding()
    {
        (string Name, string Who, Node Then)[] guests =
        [
            ("curly hair", "👩🏻‍🦱", Bird(0, 270, .8f)),
            ("beard", Uncle.Name, Bird(0, -290, .8f, Pose.Cheer)),
            ("red hair", "👩🏻‍🦰", Friend("fox", 620, Pose.Wave, 1.4f, -560)),
            ("white hair", "👩🏻‍🦳", Pic("❄️", 560, 200, 360)),
            ("blond hair", "👱🏻‍♀️", Pic("🌞", 560, 200, 420)),
            ("a man", "👨🏻", AsOne()),
        ];
        return new TestOneTapPart2().LooksFor(Place.Museum, [Landscape(new(Place.Museum), 1.15f, 0, 40)],
                [.. guests.Select((g, i) =>
                {
                    var at = i * 5 % 6;
                    return Pictured(g.Name, Page(Place.Party, Friend(g.Who, 0, Pose.Stand, 1.75f, -830), LeadsTo(g.Then)), -610 + at % 3 * 610, at < 3 ? 225 : -155, 580, 345);
                })],
                ("She has curly black hair. Who is it?", "curly hair"),
                ("He has a beard.", "beard"),
                ("She has red hair.", "red hair"),
                ("She has white hair.", "white hair"),
                ("She has blond hair.", "blond hair"))
            .Opens(("mei happy", "These are photos from the wedding. Who is who?", Page(Place.Museum,
                Friend("mei", -330, Pose.Explain, 1.4f, -430),
                Pic("wedding", 400, 60, 640).Floating(),
                Bird(-330, 190, .6f))));
    }

    // Whoever is hungry comes for what was brought back.
    static Node Lunch()
    {
        const float ground = -80;
        (string Line, string Food, Sprite Picture, Sprite From, string Who)[] dishes =
        [
            ("Take the popcorn back to where it comes from.", "popcorn", "🍿", "🌽", "bear"),
            ("And where do chips come from?", "chips", "🍟", "🥔", "pip"),
            ("Take the ketchup back to where it comes from.", "ketchup", "ketchup", "🍅", "fox"),
            ("Bread comes from …", "bread", "🍞", "wheat", "panda"),
        ];
        return new TestDropPart().Brings(Place.Farm,
                [
                    Landscape(new(Place.Farm), 1.25f, 0, 140),
                    Oval(0, ground - 20, 1900, 170, "#A5744A", "#7A4E30"),
                    .. dishes.Select((d, i) => Pic(d.From, -700 + i * 465, ground + 170, 360).Floating()),
                ],
                [.. dishes.Select((d, i) => new Bring(d.Line, d.Food, d.Picture, (-700 + i * 465, ground + 170, 440, 440),
                    Friend(d.Who, -550 + i * 450, Pose.Eat, .62f, ground - 90, d.Picture).Floating().Feels(Feeling.Yummy)))])
            .Opens(("bear hungry", "Lunch! Where does it all come from?", Page(Place.Farm,
                Friend("bear", -330, Pose.Hold, 1.4f, -430, "🍿"),
                Bird(330, -400, 1.3f, Pose.Eat),
                Pic("🍿", 640, -270, 300))));
    }

    // He puts on what is painted.
    static Node Clothes()
    {
        (string Name, Sprite Picture, string Colour, WornOncePainted Dresses)[] clothes =
        [
            ("tie", "tie brown", "brown", new() { Front = "tie brown" }),
            ("trousers", "👖", "blue", new() { Trousers = "#3D7BE0" }),
            ("hat", "top hat red", "red", new() { Hat = "top hat red" }),
            ("socks", "socks pink", "pink", new() { Shoes = "#FF8FC0" }),
        ];
        var group = On(Place.Party, TestPaint([.. clothes.Select(c => (c.Name, c.Picture, c.Colour))]));
        // He stands there himself and waits.
        var uncle = group.AllBelow<Actor>().First();
        uncle.Who = Uncle.Name;
        uncle.Node.Dressed(Color.White, "#E9EDF5", shoes: "#F7C8A8");
        var part = group.Get<TestColorPalette>()!;
        foreach (var (thing, c) in part.itemsTrans.Zip(clothes))
        {
            c.Dresses.Who = uncle;
            thing["right"].Add(c.Dresses);
        }
        part.correctDelay = 1.8f;
        part.contentList = [.. clothes.Select(c => c.Name is "tie" or "hat" ? $"Uncle wants a {c.Colour} {c.Name}. First the colour, then the {c.Name}!" : $"Now he wants {c.Colour} {c.Name}.")];
        part.clipList = Spoken(part.contentList);
        return group.Opens((Uncle.Name, "Oh no! My new clothes have no colours!", Page(Place.Party,
            Friend(Uncle.Name, -330, Pose.Head, 1.2f, -430).Dressed(Color.White, "#E9EDF5", shoes: "#F7C8A8"),
            Pic("🎩", 480, -240, 480),
            Bird(480, -60, .9f, Pose.Wave))));
    }

    // Fox drives where the arrow points, and a cow stands in his way.
    static Node Drive()
    {
        (string Line, Sprite Arrow, float Turn, float X, float Y)[] ways =
        [
            ("Turn left.", "⬅️", 90, -350, -40),
            ("Go straight ahead.", "⬆️", 0, 0, 270),
            ("Turn right.", "➡️", -90, 350, -40),
            ("Oh no, this is the wrong way! Turn round.", "↩️", 180, 0, -270),
        ];
        var (town, part) = (new Town(), new TestOneTapPart { tapDelay = 2.3f, correctDelay = 2.3f });
        part.CardList = [.. ways.Select((w, i) => Card(w.Arrow.Name, w.X, w.Y, 230, 200, Pic(w.Arrow, 0, 0, 180))
            .WhenRight(null, Group("drives", 0, 0, 0, 0, new Drives { Town = town, Turn = w.Turn }))
            .Calls(part.OnCardClick, i))];
        return Asked(part, [.. ways.Select(w => w.Line)],
            [
                .. C5_L19.FromAbove(town, new Animator(),
                    ("🏫", 0, 0, -1, 1),
                    ("🎡", -1, 0, 1, 1),
                    ("🏰", -2, 0, -1, 1),
                    ("🐄", -2, 1, 0, 0)),
                // It has the best seat.
                Bird(0, -140, .28f),
                .. part.CardList,
            ])
            .Opens(("fox happy", "It's late, Cuckoo! Let's drive home. Tap the arrows for me.", Page(new Backdrop(Place.Street, Mood.Evening),
                Friend("fox", -60, Pose.Drive, 1.2f, -400),
                Bird(560, -400, 1.2f, Pose.Cheer))));
    }

    // What the sentence says goes on when it was read.
    static Node Read()
    {
        static Node Has(Place place, string who, Sprite what, float size, params IEnumerable<IPiece?> then) => Page(place,
            Friend(who, -500, Pose.Point, who == "mouse" ? 2 : 1.55f, -480).FacingRight(),
            Pic(what, 330, -470 + size / 2, size),
            LeadsTo(then));
        (string Sentence, Node Page)[] pages =
        [
            ("The fox has a red car.", Has(Place.Street, "fox", "🚗", 960, Bird(330, 190, 1.1f, Pose.Cheer))),
            ("The bear has a red balloon.", Has(Place.Park, "bear", "🎈", 900, Bird(330, 330, 1, Pose.Cheer))),
            ("The mouse has a big cake.", Has(Place.Kitchen, "mouse", "🎂", 900, Bird(330, 260, 1.1f, Pose.Cheer))),
            ("The bear has a red car.", Has(Place.Street, "bear", "🚗", 960, Bird(330, 190, 1.1f, Pose.Cheer))),
            ("The mouse has a small cake.", Has(Place.Kitchen, "mouse", "🎂", 330, Bird(700, -470, 1.4f, Pose.Eat))),
            ("The fox has a red balloon.", Has(Place.Park, "fox", "🎈", 900)),
        ];
        var part = new TestOneTapPart { isRelated = true };
        var sentences = Group("sentences", 0, 352, 0, 0, pages[..5].Select(p => Later(Panel("paper", 0, 0, 1240, 120, "#FFFBF0",
            Text(p.Sentence, 92, 0, 0, 1200, 118, "#35507F", weight: 800),
            new Springy()))));
        var group = part.LooksFor(Place.Library, [Landscape(new(Place.Library), 1.15f, 0, 40), sentences],
            [.. pages.Select((p, i) => Pictured(p.Sentence, p.Page, -570 + i * 5 % 6 % 3 * 570, i * 5 % 6 < 3 ? 118 : -205, 525))],
            [.. pages[..5].Select(p => ("Read the sentence, and tap its picture.", p.Sentence))]);
        part._relatedParent = sentences;
        return group.Opens(("grandpa happy", "Cuckoo, you are home! Come, let's read a book.", Page(new Backdrop(Place.LivingRoom, Mood.Evening),
            CuckooClock(600, 20, 1.15f, 8, Bird(600, 126, .5f, Pose.Wave)),
            Friend("grandpa", -560, Pose.Read, 1.2f, -430),
            Friend("pip", 0, Pose.Cheer, 1.2f, -430))));
    }

    static Node Card(string name, float x, float y, float width, float height, params IEnumerable<Node> look) => Panel(
        name, x, y, width, height, Color.White,
        [RightMark(width, height), .. look, WrongSign(height * .6f)]);
}

/// <summary>Lies on the mark of something that is painted: when that shows, somebody wears it.</summary>
public sealed class WornOncePainted : Component
{
    public Actor? Who;
    public Color? Trousers, Shoes;
    public Sprite? Front, Hat;

    protected override void OnShown()
    {
        (Who!.Trousers, Who.Shoes) = (Trousers ?? Who.Trousers, Shoes ?? Who.Shoes);
        (Who.Front, Who.Wears) = (Front ?? Who.Front, Hat ?? Who.Wears);
    }
}
