using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 9: there is an egg in Owl's nest, and it isn't hers. It gets feet, travels round the world, and hatches at Zarir's.</summary>
public sealed partial class C9_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 9 test", "🏆");

    public override string[] Hosts => ["owl", "zarir"];

    const string
        Egg = "egg with stars", WalkingEgg = "egg with feet", CrackedEgg = "egg with cracks", LowerShell = "lower shell", UpperShell = "upper shell",
        Wheelchair = "woman in a wheelchair", Pram = "woman with a pushchair", Headphones = "woman with headphones", Sunglasses = "woman in sunglasses",
        OldTeddy = "teddy with a patch";

    [ModuleInitializer]
    internal static void Paint()
    {
        const string
            round = "C 215 190 120 270 0 270 C -120 270 -215 190 -215 40",
            top = "M -215 40 C -215 -90 -130 -290 0 -290 C 130 -290 215 -90 215 40";
        Node Shell(string path) => Cut(path, 8, "#B9A2FF", "#8468E8");
        static Node Star(float x, float y, float size) => Pic("⭐", x, y, size);
        static Node Foot(float x) => AsOne(Box(x, -225, 44, 90, 20, "#FF9F4A"), Oval(x + 14, -268, 130, 54, "#FFB066", "#F08A30"));
        Node Whole() => AsOne(Shell($"{top} {round} Z"), Gleam(new(400, 520), .8f, 18), Star(-75, 90, 120), Star(90, -20, 140), Star(-90, -130, 100), Star(60, 170, 80));

        Sprite.Paint(Egg, () => [Whole()]);
        Sprite.Paint(WalkingEgg, () => [Foot(-90), Foot(90), Whole().Sized(.86f).At(0, 38)]);
        Sprite.Paint(CrackedEgg, () => [Whole(), Stroke("M -205 10 L -140 60 L -70 -10 L 0 60 L 70 -20 L 130 40", 13, "#4B3A8C")]);
        Sprite.Paint(LowerShell, () => [Shell($"M -215 40 L -145 -30 L -75 40 L 0 -40 L 75 40 L 145 -30 L 215 40 {round} Z"), Star(-80, -130, 110), Star(90, -110, 120)]);
        Sprite.Paint(UpperShell, () => [Shell($"{top} L 145 -30 L 75 40 L 0 -40 L -75 40 L -145 -30 Z"), Star(-60, 110, 110), Star(80, 60, 100)]);
        Sprite.Paint(Wheelchair, () => [Pic("🦽", 20, -110, 400), Pic(Doing("👩🏻", Pose.Sit), -10, 40, 500)]);
        Woman(Pram, "👩🏽", Pic("pushchair", 170, -130, 330));
        Woman(Headphones, "👩🏿", Pic("🎧", -100, 110, 330));
        Woman(Sunglasses, "👵🏻", Pic("🕶️", -100, 70, 230));
        Sprite.Paint(OldTeddy, () => [Pic("🧸", 0, 0, 560), Pic("patch", -20, -110, 260), Pic("🩹", 120, 170, 170)]);

        static void Woman(string name, string who, Node with) =>
            Sprite.Paint(name, () => [Pic(Doing(who, Pose.Stand), -100, 0, 560), with.Copy()]);
    }

    public Node V0() => Test(
            WhoOrWhat(),
            WhichOfTwo(),
            OnTheMap(),
            RightWord(),
            Halves(),
            Hatching(),
            Baby())
        .Ends(
            ("zarir tired", "Good night, baby! You need a longer bed.", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Pic("scenery/wooden bed", 160, -210, 900),
                Friend("🦕", 160, Pose.Sleep, 1.45f, -270).Floating(),
                Pic("💤", 560, 300, 220).Comes(.6f),
                Friend("zarir", -720, Pose.Stand, 1.1f, -420).Feels(Feeling.Tired))),
            ("owl surprised", "Oh no! Not again!", Page(Place.Forest,
                Nest(230, -60, 860),
                AsOne(new[] { -80, 80, -160, 0, 160 }.Select((x, i) => Pic(Egg, 230 + x, i < 2 ? 160 : 75, 230).Floating().Comes(.1f + .2f * i))),
                Friend("owl", -560, Pose.Head, 1.4f, -430))));

    /// <summary>On a bough that grows out of its tree.</summary>
    static Node Nest(float x, float y, float size) => AsOne(
        Flat("trunk", x + size * .5f, 0, size * .24f, 1200, "#7B4A38", 30),
        Near("bough", x + size * .35f, 430, 900),
        Pic("🪹", x, y, size).Floating());

    /// <summary>The egg stands there, too, and hops when an answer is right.</summary>
    static IPiece[] Hopping(Sprite egg, float x, float y = -265, float size = 250, params IEnumerable<IPiece?> with)
    {
        var waits = Pic(egg, x, y, size);
        return [waits, LeadsTo([new Instead { of = waits }, Pic(egg, x, y, size).Bobs(0, 80, .1f).Bobs(0, 80, .8f), .. with])];
    }

    static Node WhoOrWhat()
    {
        static Node Thing(string name, Sprite picture, float x, float y = -110, float size = 420, Func<Node, Node>? does = null, params IEnumerable<IPiece?> with) =>
            Playing(name, x, y, 420, Math.Max(size, 380), Pic(picture, x, y, size), [(does ?? (thing => thing))(Pic(picture, x, y, size)), .. with]);
        static Node New(string name, Sprite picture, float x) =>
            Playing(name, x, -40, 420, 480, AsOne(Pic(picture, x, 20, 330), Panel("sign", x, -210, 230, 100, Color.White, Text("new", 70, 0, 0, 220, weight: 800))));
        static Node Kitten(string name, string who, float x, float y, Node inside, Node? front = null) =>
            Playing(name, x, -20, 430, 640, AsOne(inside, Friend(who, x, Pose.Sit, .62f, y).Floating(), front));
        static Node Seen(string answer, Backdrop place, params IEnumerable<IPiece?> with) =>
            Page(place, [.. with, Later("answer", Panel("sign", 0, 345, 640, 120, Color.White, new PopUp(), Text(answer, 84, 0, 0, 620, weight: 800)))]);

        // Its way leads up to the grass.
        static Node Burrow() => AsOne(Oval(-300, -235, 640, 260, "#4E3322"), Stroke("M -90 210 Q 60 200 110 60", 120, "#4E3322"));

        var wet = Pic(Egg, 0, -250, 260);
        var below = Pic(Egg, 0, -300, 160);
        var hat = Pic("👒", 0, -180, 190).Floating();
        return new C9_L25_V10().LooksOn(
                ("It has fur and wings, and it isn't a bird.", "bat", Seen("bat", new(Place.Forest, Mood.Evening),
                [
                    Flat("trunk", -465, 0, 96, 1200, "#7B4A38", 20),
                    Flat("branch", -250, 240, 500, 44, "#7B4A38", 22),
                    Thing("hen", "🐔", -690),
                    // It sleeps as bats do.
                    Thing("bat", "🦇", -230, 40, 430, bat => bat.Turns(180, .2f, .5f).Leaves(.7f), Friend("🦇", -230, Pose.Sleep, .9f, 225).Floating().Turned(180).Comes(.7f), Pic("💤", 20, 130, 150).Comes(.9f)),
                    Thing("butterfly", "🦋", 230, 60),
                    Thing("owl", "🦉", 690),
                    .. Hopping(Egg, 0),
                ])),
                ("It opens a tail full of golden eyes.", "peacock", Seen("peacock", new(Place.Park),
                [
                    Thing("parrot", "🦜", -690),
                    Thing("swan", "🦢", -230),
                    Thing("peacock", "🦚", 230, -80, 460, bird => bird.Grows(1.25f, .1f, .5f), Pic("✨", 470, 190, 200).Comes(.4f)),
                    Thing("cockerel", "🐓", 690),
                    .. Hopping(Egg, 0),
                ])),
                ("It's under the ground, and Badger sleeps in it.", "burrow", Seen("burrow", new(Place.Forest),
                [
                    Landscape(new(Place.Forest), 1.3f, 0, 250),
                    Flat("earth", 0, -360, 1960, 560, "#A9744C", 0),
                    Flat("lawn", 0, -90, 1960, 60, "#8BD46A", 20),
                    Pic("scenery/bough", -700, 130, 640),
                    Playing("nest", -700, 210, 400, 320, Pic("🪺", -700, 210, 330).Floating()),
                    Playing("hive", 60, 110, 380, 380, Pic("beehive", 60, 110, 380)),
                    Playing("tent", 660, 110, 420, 400, Pic("⛺", 660, 110, 430)),
                    Playing("burrow", -300, -235, 620, 270, Burrow(),
                        Burrow(),
                        Pic("🦡", -330, -225, 330).Floating().Comes(.1f),
                        // Whoever sleeps by day wears them.
                        Pic("🕶️", -428, -250, 105).Floating().Comes(.2f),
                        Pic("💤", -130, -170, 140).Comes(.5f)),
                    .. Hopping(Egg, 375, 40),
                ])),
                ("Poor kitten! He's stuck in a tree.", "in a tree", Seen("stuck", new(Place.Meadow),
                [
                    Kitten("in a box", "black cat", -690, -170, Pic("open-box", -690, -200, 420)),
                    Kitten("on a bed", "white cat", -230, -150, Pic("🛏️", -230, -170, 470)),
                    Playing("in a tree", 230, 60, 470, 760, AsOne(Pic("scenery/oak", 230, 60, 800), Friend("🐈", 230, Pose.Sit, .62f, 20).Floating()),
                        Pic("scenery/oak", 230, 60, 800),
                        // He looks down, and the egg comes below him.
                        Friend("🐈", 230, Pose.Sit, .62f, 20).Floating().Feels(Feeling.Scared)),
                    Kitten("in a boat", Dyed("🐈", "#A9B4C6"), 690, -170, Pic("scenery/rowing boat", 690, -240, 480), Pic("scenery/rowing boat front", 690, -240, 480)),
                    below,
                    LeadsTo(new Instead { of = below }, Pic(Egg, 0, -300, 160).Moves(400, -230, .1f, .6f).Grows(1.4f, .1f, .6f)),
                ])),
                ("It had a long neck, and it lived millions of years ago.", "dinosaur", Seen("dinosaur", new(Place.Museum),
                [
                    Thing("giraffe", "🦒", -690, -70, 500),
                    Thing("flamingo", "🦩", -230),
                    Thing("dinosaur", "🦕", 230, -70, 500, thing => thing.Wobbles(6, .1f).Wobbles(6, .8f)),
                    Thing("snake", "🐍", 690),
                    // Does it know somebody here?
                    .. Hopping(Egg, 0, with: Pic("❤️", 0, -80, 150).Comes(.2f)),
                ])),
                ("That isn't the egg's hat! It belongs to the woman in the wheelchair.", "wheelchair", Seen("wheelchair", new(Place.Street),
                [
                    Thing("pushchair", Pram, -690, -90, 480),
                    Thing("headphones", Headphones, -230, -90, 480),
                    Thing("wheelchair", Wheelchair, 230, -90, 480, woman => woman, Pic("👒", 0, -160, 190).Moves(230, 160, .1f, .5f)),
                    Thing("sunglasses", Sunglasses, 690, -90, 480),
                    Pic(Egg, 0, -280, 190),
                    hat,
                    LeadsTo(new Instead { of = hat }),
                ])),
                ("It's second-hand. Somebody loved it before you.", "old teddy", Seen("second-hand", new(Place.Market),
                [
                    New("new ball", "⚽", -690),
                    New("new doll", "🪆", -230),
                    Thing("old teddy", OldTeddy, 230, -60, 440, teddy => teddy.Moves(120, -90, .2f, .4f), Pic("❤️", 0, 90, 200).Comes(.7f)),
                    New("new car", "🚗", 690),
                    .. Hopping(Egg, 0),
                ])),
                ("It's raining! Which coat keeps the egg dry?", "raincoat", Seen("raincoat", new(Place.Street, Mood.Rain),
                [
                    Thing("coat", "🧥", -690),
                    Thing("boots", "rubber-boots", -230),
                    Thing("raincoat", "raincoat", 230, -110, 420, coat => coat.Grows(1.3f, .1f, .5f), Pic(Egg, 236, 15, 195).Floating().Comes(.4f)),
                    Thing("handbag", "👜", 690),
                    wet,
                    LeadsTo(new Instead { of = wet }),
                ])))
            .Opens(
                ("owl surprised", "An egg! But it isn't mine. My eggs have no stars.", Page(Place.Forest,
                    Nest(290, -100, 740),
                    Pic(Egg, 290, 100, 420).Floating(),
                    Friend("owl", -430, Pose.Head, 1.4f, -430))),
                ("zarir happy", "Listen! Somebody is knocking. Let's find the egg's family!", Page(Place.Forest,
                    Friend("zarir", -400, Pose.Listen, 1.4f, -430),
                    Pic(Egg, 330, -110, 600).Wobbles(9, .3f).Wobbles(9, 1.2f).Sounds("fx:knock", .3f).Sounds("fx:knock", 1.2f))));
    }

    static Node WhichOfTwo()
    {
        static Node One(string name, Sprite picture, float x, float y, float size, Func<Node, Node>? does = null, params IEnumerable<IPiece?> with) =>
            Playing(name, x, y, Math.Max(size, 420), size, Pic(picture, x, y, size), [(does ?? (thing => thing))(Pic(picture, x, y, size)), .. with]);
        static Node Offer(string price, Sprite hat, float x)
        {
            Node Tag() => PriceTag(price, x, -190, 190);
            return Playing(price, x, 20, 560, 620, AsOne(Pic(hat, x, 120, 460).Floating(), Tag()), Pic(hat, x, 120, 460).Floating().Moves(0, 20, .1f, .5f).Grows(.6f, .1f, .5f), Tag());
        }
        static Node Road(string name, float x, int cars) => Pictured(name, Page(Place.Street,
            Box(0, -300, 1960, 520, 0, "#8D96AE", "#747E99"),
            // A zebra crossing.
            AsOne(SideBySide(5, 96).Select(at => Box(at, -300, 56, 500, 6, Color.White))),
            AsOne(new[] { (700, -170), (-720, -170), (-700, -400), (720, -400), (-400, -170), (400, -400), (-390, -400) }[..cars]
                .Select((at, i) => Pic(i % 2 == 0 ? "🚗" : "🚕", at.Item1, at.Item2, 330))),
            LeadsTo(Pic(WalkingEgg, 0, -240, 460).Bobs(0, 90, .1f).Bobs(0, 90, .8f))), x, 20, 860);

        string[] then = ["The giraffe is taller.", "This one is cheaper.", "The crocodile is more dangerous.", "The snail is slower.", "There are fewer cars here."];
        var part = new TestOneTapPart3 { contentList2 = then, clipList2 = Spoken(then) };
        var group = part.LooksOn(
            ("Which is taller?", "giraffe", Page(Place.Zoo,
                One("giraffe", "🦒", -430, 30, 780, giraffe => giraffe,
                    // Its neck is a slide.
                    Pic(WalkingEgg, -250, 330, 200).Moves(-330, 0, .2f, .5f).Moves(40, -250, .7f, .4f)),
                One("horse", "🐎", 480, -140, 440))),
            ("The egg wants a hat. Which costs less?", "$2", Page(Place.Shop,
                Pic(WalkingEgg, 0, -170, 400),
                Offer("$5", "🎩", -560),
                Offer("$2", "👒", 560))),
            ("Which is more dangerous?", "crocodile", Page(Place.River,
            [
                One("duck", "🦆", -520, -110, 440),
                One("crocodile", "🐊", 460, -80, 640, crocodile => crocodile.Moves(330, -80, .2f, .3f)),
                .. Hopping(WalkingEgg, -60, -240, 250, Pic("💦", 130, 60, 200).Comes(.3f)),
            ])),
            ("The egg wants a ride. Who is slower?", "snail", Page(Place.Meadow,
                One("hare", "🐇", -470, -50, 640),
                One("snail", "🐌", 470, -110, 460, snail => snail.Moves(430, -110, .1f, 2), Group("rider", 570, 128, 0, 0, Pic(WalkingEgg, 0, 0, 230).Floating(), Pic("bike-helmet", 0, 95, 160).Floating()).Moves(530, 128, .1f, 2)))),
            ("Let's cross the road! Where are there fewer cars?", "two cars", Page(Place.Park,
                Road("twelve cars", -470, 7),
                Road("two cars", 470, 1))));
        part.tapDelay = part.correctDelay = .8f;
        return group.Opens(("zarir surprised", "Look! The egg has got feet! Wait for us!", Page(Place.Meadow,
            Friend("zarir", -560, Pose.Run, 1.35f, -430).FacingRight(),
            Pic(WalkingEgg, 60, -150, 560).Moves(480, -150, .2f, 1.4f).Wobbles(8, .2f).Wobbles(8, 1))));
    }

    // Whoever lives there comes out, and the egg has a look.
    static Node OnTheMap()
    {
        (string Line, string Answer, Sprite Lives)[] asked =
        [
            ("Where do kangaroos hop home?", "Australia", "🦘"),
            ("Where do lions sleep in the shade?", "Africa", "🐾🦁"),
            ("Panda's bamboo grows here.", "Asia", "🐼"),
            ("It's the coldest one, and penguins like it.", "Antarctica", "🐧"),
        ];
        var part = new TestOneTapPart2 { _Answers = [.. asked.Select(a => a.Answer)], tapDelay = 2, correctDelay = 2 };
        var map = WorldMap(210, 30, 1480);
        foreach (var land in map.Children.ToArray())
        {
            var lives = asked.FirstOrDefault(a => a.Answer == land.Name).Lives;
            land.With(Later("right", AsOne(new Sparkling(), Pic(lives ?? "⭐", 0, 60, 300, new PopUp()))), WrongSign(100));
            // The south pole is a thin line on such maps.
            if (land.Height < 130) land.Add(Group("", 0, 0, land.Width, 130, new Shape { Color = Color.Clear }));
            land.Calls(part.OnCardClick);
        }
        return On(Place.Classroom, Asked(part, [.. asked.Select(a => a.Line)], Friend("zarir", -770, Pose.Point, .85f, -390), Pic(WalkingEgg, -640, -290, 220), map))
            .Opens(("owl happy", "Its family isn't here. Let's fly round the world!", View(new(Place.Mountains), 1.7f, 0, -340,
                Group("flight", 0, 0, 0, 0,
                    Friend("zarir", 200, Pose.Wave, .65f, -65).Floating().FacingRight(),
                    Pic(WalkingEgg, -110, 120, 330).Floating(),
                    Pic("scenery/plane", 0, -20, 1350).Floating()).Bobs(0, 40, .2f, .6f).Bobs(0, 40, 1.4f, .6f),
                Near("cloud", -600, -360, 760),
                Near("long cloud", 560, -420, 800))));
    }
}
