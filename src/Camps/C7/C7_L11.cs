using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Something in the dark says "Who?", and all friends flee into one sleeping bag. It only wants a marshmallow.</summary>
public sealed partial class C7_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("By the campfire", "🔥");

    public override Place[] Places =>
    [
        Place.CampSite,
        Place.Forest,
        Place.CampSite,
        Place.CampSite,
        Place.Bedroom,
        Place.CampSite,
        Place.Night,
        Place.Forest,
    ];

    public override string[] Hosts => ["panda", "pip", "owl", "jun", "mei", "fox", "mouse", "panda"];

    public override Word[] Words =>
    [
        new("campfire", Fire, "Sit round it, but not too near.", "The wood is dry, and Dad has the matches. What does he make?"),
        new("sausage", Sausage, "Turn it! One side is getting black.", "It's long and brown, and it hisses on a stick."),
        new("marshmallow", Marshmallow, "Brown outside, soft inside.", "It's white and sweet, and then it sticks to your nose."),
        new("shooting star", Star, "Blink, and it's gone.", "What can you see for one second in the sky?"),
        new("noise", Noise, "Is it a bear, or Bear's tummy?", "Knock, crack, hoo! What do you hear?"),
        new("spark", Spark, "A tiny light with wings.", "It's smaller than a fly, and it shines."),
    ];

    public override Phrase[] Phrases => ["Don't run near the fire.", "Listen! What's that noise?"];

    public override Phrase[] Tale => ["\"Hoo!", "Hoo!\" says somebody in the dark.", "Fox jumps into Bear's sleeping bag, but it's only Owl: she wants a marshmallow."];

    const string Fire = "campfire", Sausage = "sausage on a stick", Marshmallow = "marshmallow";
    const string Star = "star with a tail", Noise = "something in the bush", Spark = "spark over a log";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Sausage, 512, () => Group("", 0, 0, 560, 560,
            Stick(-90, -110, -45),
            Pic("sausage", 80, 80, 340)));
        Sprite.Paint(Star, 512, () => Group("", 0, 0, 560, 560,
            Tail(-150, 90, 330),
            Tail(-60, 160, 360),
            Tail(-110, 10, 260),
            Pic("⭐", 110, -90, 330)));
        Sprite.Paint(Noise, 512, () => Group("", 0, 0, 620, 620,
            Flat("night", 0, 0, 610, 610, "#2F3F6B", 80),
            InTheDark("bush", 0, -110, 400),
            Crack(0, 170, 1)));
        Sprite.Paint(Spark, 512, () => Group("", 0, 0, 560, 560, Flat("night", 0, 0, 550, 550, "#2F3F6B", 80), Sparks(0, 0, 440)));
        Sprite.Paint("shut-wardrobe", 640, () => Wardrobe(
            Flat("door", -117, 0, 220, 500, "#D99A66", 16),
            Flat("door", 117, 0, 220, 500, "#D99A66", 16),
            Pill("knob", -34, 0, 30, 30, "#FFE08A"),
            Pill("knob", 34, 0, 30, 30, "#FFE08A")));
        Sprite.Paint("empty-wardrobe", 640, () => Wardrobe(Coats()));
        Sprite.Paint("full-wardrobe", 640, () => Wardrobe([.. Coats(), Friend("grandpa", 0, Pose.Stand, .8f, -255).Feels(Feeling.Asleep)]));
        Sprite.Paint("talking-wardrobe", 640, () => Wardrobe([.. Coats(), Friend("grandpa", 0, Pose.Mouth, .8f, -255)]));
    }

    static Node Wardrobe(params IEnumerable<Node> inside) => Group("", 0, 0, 640, 640,
    [
        Flat("foot", -190, -290, 60, 50, "#7A4E30", 14),
        Flat("foot", 190, -290, 60, 50, "#7A4E30", 14),
        Flat("wood", 0, 0, 520, 570, "#A9704A", 30),
        Flat("inside", 0, 0, 460, 510, "#6B4632", 16),
        .. inside,
    ]);

    static Node[] Coats() => [Flat("rail", 0, 215, 450, 16, "#C9D3E6", 8), Pic("🧥", -135, 60, 260), Pic("🧥", 135, 60, 260)];

    static Node Tail(float x, float y, float length)
    {
        var tail = Flat("tail", x, y, length, 34, "#FFE58A", 17);
        tail.Angle = -38;
        return tail;
    }

    static Node Stick(float x, float y, float angle)
    {
        var stick = Flat("stick", x, y, 28, 420, "#A9704A", 14);
        stick.Angle = angle;
        return stick;
    }

    static Node InTheDark(Sprite thing, float x, float y, float size) =>
        Group(thing.Name, x, y, size, size, new Picture(thing) { Color = "#56608F", Touchable = false });

    /// <summary>What one hears, as letters that shake.</summary>
    static Node Crack(float x, float y, float size) => Text("Crack!", 130 * size, x, y, 560 * size, color: "#FFC93C", weight: 800);

    static Node AtNight(params IEnumerable<IPiece?> with) => AtNight(Place.CampSite, with);

    // Whoever is near a fire has its light on the face.
    static Node AtNight(Place place, params IEnumerable<IPiece?> with)
    {
        var there = with.ToArray();
        var fire = there.OfType<Node>().FirstOrDefault(piece => piece.Get<Picture>()?.Sprite?.Name == Fire);
        return Page(new Backdrop(place, Mood.Night),
            [.. there, fire is null ? null : AsOne(Enumerable.Range(0, 4).Select(i => Oval(fire.Position.X, -120, 1700 - i * 330, 1100 - i * 210, "#FFA84A0B")))]);
    }

    static Node Campfire(float x = 0, float size = 430) => Pic(Fire, x, Ground + size * .42f, size);

    static Node Log(float x, float width = 420) => Group("log", x, Ground + 50, width, 120,
        Flat("bark", 0, 0, width, 120, "#A9704A", 56),
        Pill("rings", width / 2 - 50, 0, 84, 116, "#E0B58C"));

    // One long bag, and the heads of all who look out of its opening.
    static Node InOneBag(float x, float y, params IReadOnlyList<Sprite> heads) => Group("bag", x, y, 0, 0,
    [
        .. heads.Zip(SideBySide(Math.Max(1, heads.Count), 205), (head, at) => Pic(head, at, 222, 270).Floating()),
        // Soft and full, with a warm edge.
        .. SideBySide(7, 128).Select((at, i) => Oval(at, -36 - i % 2 * 8, 218, 236 + i % 3 * 14, "#7FB4FF", "#2F62BD")),
        .. SideBySide(8, 112).Select((at, i) => Oval(at, 66 + i % 2 * 8, 168, 92, "#FFD48A", "#F0983A")),
    ]);

    // From near one sees how they feel.
    static Node Frightened(float x, params IReadOnlyList<string> friends) => AsOne(
    [
        .. friends.Zip(SideBySide(friends.Count, 310), (who, at) => Friend(who, at, Pose.Head, 1.1f, who == "mouse" ? -180 : -340).Floating().Feels(Feeling.Scared).Meant()),
        InOneBag(0, -140).Sized(1.5f),
    ]).At(x, 0);

    static Node[] Eyes(float x, float y) => [.. SideBySide(2, 110).SelectMany(at => new[]
    {
        Pill("eye", x + at, y, 84, 84, "#FFD23F"),
        Pill("pupil", x + at, y, 34, 44, Color.Ink),
    })];

    static readonly Sprite[] feet = ["👟", "🥾", "👢", "rubber-boots", "👞", "slippers", "👠", "old-boot"];

    public Node V1() => Story(
        ([("panda", "What a lovely campfire!"), ("pip", "Look, the sparks are dancing!")],
            AtNight(
                Log(-500),
                Friend("panda", -500, Pose.Sit, 1.05f),
                Campfire(0, 520),
                Pic("✨", -60, 130, 130).Moves(-200, 380, .5f, 3),
                Pic("✨", 90, 170, 110).Moves(230, 420, 1, 3),
                Friend("pip", 500, Pose.PointUp, 1.2f))),
        ([("fox", "Hot sausage! Hot sausage!"), ("panda", "Don't run near the fire!")],
            AtNight(
                Campfire(120),
                Friend("fox", -760, Pose.Run, 1.15f, holds: Sausage).FacingRight().Walks(-230, .2f),
                Friend("panda", 620, Pose.Shout, 1.1f))),
        ([("fox", "Sorry. My sausage is ready, I think.")],
            AtNight(
                Campfire(-420, 360),
                Friend("fox", 120, Pose.Stand, 1.2f).Feels(Feeling.Shy),
                Stick(420, 10, -25),
                InTheDark("sausage", 520, 210, 330),
                Pic("smoke", 560, 390, 190))),
        ([("pip", "A shooting star! Make a wish!")],
            AtNight(Place.River,
                Pic(Star, -700, 420, 260).Moves(640, 300, .2f, 2.5f),
                Friend("bear", -560, Pose.Eyes, 1.05f),
                Friend("pip", -180, Pose.PointUp, 1.15f).Does(Pose.Eyes, 2),
                Friend("mouse", 160, Pose.Eyes, 1.4f),
                Friend("panda", 540, Pose.Eyes, 1.05f))),
        ([("fox", "I want a hundred marshmallows. Ninety-nine are all right, too.")],
            AtNight(
                Oval(360, 140, 1100, 700, "#FFFFFF", "#DDE5F3"), Oval(-170, -90, 110, 90, Color.White), Oval(-270, -140, 60, 50, Color.White),
                AsOne(Enumerable.Range(0, 5).SelectMany(row => SideBySide(7 - row, 118).Select(x => Box(370 + x, -90 + row * 70, 114, 80, 30, "#FFFDF8", "#EFD3B4")))),
                Friend("fox", 370, Pose.Cheer, .36f, 235).Floating().Meant(),
                Friend("fox", -560, Pose.Eyes, 1.15f).Feels(Feeling.Hungry))),
        ([("owl", "Who! Who!"), ("mouse", "Listen! What's that noise?")],
            AtNight(Place.Forest,
                InTheDark("bush", 480, -90, 560).Turns(4, .2f, .15f).Turns(-4, .5f, .15f).Turns(4, .8f, .15f).Turns(0, 1.1f, .15f), Pic("👀", 480, -60, 190).Floating(),
                Friend("mouse", -200, Pose.Listen, 1.6f).FacingRight().Feels(Feeling.Scared),
                Friend("bear", -620, Pose.Stand, 1.1f).Feels(Feeling.Surprised))),
        ([("bear", "I'm not scared. Are you, Fox? … Fox?")],
            AtNight(
                Friend("bear", -480, Pose.Stand, 1.15f).Feels(Feeling.Proud).Feels(Feeling.Surprised, 2.4f),
                Group("tail", 420, -70, 400, 210,
                    new Form("M100 66 C84 8 34 -4 2 40 C30 92 74 104 100 66 Z", "#F0833A") { Touchable = false },
                    Group("tip", -135, 10, 130, 130,
                        new Form("M100 0 C60 6 20 26 2 54 C30 84 62 96 100 100 C76 68 76 32 100 0 Z", "#FFF3EA") { Touchable = false }))
                    .Turned(-80).Turns(-70, .3f, .3f).Turns(-96, .8f, .3f).Turns(-80, 1.3f, .3f),
                InOneBag(350, -200))),
        ([("panda", "Is there room for me?"), ("mouse", "And for me?")],
            AtNight(Frightened(280, "bear", "fox"), Friend("panda", -760, Pose.Beg, 1.1f).FacingRight().Feels(Feeling.Scared), Friend("mouse", -470, Pose.Jump, 1).FacingRight().Feels(Feeling.Scared).Moves(-390, -60, 1.4f, .5f))),
        ([("owl", "Whooo?"), ("bear", "It's asking who we are!")],
            AtNight(Place.Forest, [Flat("dark", 0, 0, 2000, 1120, "#0E1430AA", 0), .. Eyes(600, 220), Frightened(-200, "bear", "fox", "panda", "mouse")])),
        ([("bear", "Run! Left! Right!")],
            AtNight(Place.Hills,
                AsOne([.. SideBySide(8, 118).Select((x, i) => AsOne(Box(x, -170 + i * 37 % 60, 46, 190, 12, Strong[i % Strong.Length]), Pic(feet[i], x - 20, -275 + i * 37 % 60, 150).Floating()).Bobs(0, 50, i * .12f, .2f).Bobs(0, 50, .7f + i * .12f, .2f)), InOneBag(0, 0, "🐻", "🦊", "🐼", "🐭")]).At(620, -60)
                    .Moves(200, 80, .1f, .5f)
                    .Moves(-60, -60, .6f, .4f)
                    .Moves(-300, 80, 1, .5f)
                    .Moves(-380, -20, 1.5f, .4f))),
        ([("owl", "Who … who … who has a marshmallow for me?")],
            AtNight(
                InOneBag(-420, -190, "🐻", "🦊", "🐼", "🐭"),
                Log(600),
                Friend("owl", 600, Pose.Sit, 1.2f))),
        ([("fox", "You can have mine, Owl. Careful, it's hot!"), ("owl", "Whoo! Whoo!")],
            // The sun is rising.
            Page(new Backdrop(Place.CampSite, Mood.Evening),
                Campfire(0, 400),
                Friend("fox", -420, Pose.Hold, 1.15f, holds: Marshmallow).Does(Pose.Laugh, 3.4f),
                Friend("owl", 430, Pose.Stand, 1.2f).Gets(Marshmallow, 2).Does(Pose.Jump, 3.4f).Feels(Feeling.Surprised, 3.4f), Pic("💨", 620, 260, 190).Floating().Comes(3.4f))));

    // Everything goes a little wrong this evening.
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.CampSite,
        new("Brr! The wood is here, and Dad has the matches. We need a …", "campfire", "noise, sausage", "Ah! Now even the mice are warm.", new(Place.CampSite, Mood.Night) { Without = Furnishing.Fire }, done => done
            ? [Friend("panda", -560, Pose.Cheer, 1), Campfire(-20, 620), Friend("mouse", 370, Pose.Dance, .8f)]
            : [Friend("panda", -560, Pose.Shoulders, 1).Trembles(.3f), Pic("🪵", -120, -240, 330), Pic("🪵", 130, -240, 330), Pic("🪵", 0, -80, 330).Floating(), Friend("mouse", 370, Pose.Shoulders, .8f).Trembles(.3f)]),
        new("Turn it, Fox! One side is getting black. It's a …", "sausage", "spark, campfire", "Stop! Who's running off with it?", new(Place.Forest, Mood.Night), done => done
            ? [Friend("fox", -560, Pose.Shout, 1.05f).FacingRight(), Friend("🐕", 160, Pose.Cheer, 1.3f).OnFace(Pic("sausage", 0, 0, 0), .25f, .62f).Bobs(0, 60, .1f)]
            : [Friend("fox", -560, Pose.Clap, 1.05f), Pic(Sausage, 80, 40, 720).Floating(), Pic("smoke", 280, 330, 230).Floating()]),
        new("Brown outside, soft inside, and very sticky: a …", "marshmallow", "shooting star, noise", "Bear has a new nose!", new(Place.CampSite, Mood.Night) { Without = Furnishing.Fire }, done => done
            ? [Friend("bear", -30, Pose.Shoulders, 1.3f).Feels(Feeling.Surprised), Pic(Marshmallow, -30, 175, 190).Floating(), Friend("fox", -600, Pose.Laugh, .95f)]
            : [Friend("bear", -560, Pose.Clap, 1.05f).Feels(Feeling.Hungry), Pic(Marshmallow, 80, 20, 700).Floating()]),
        new("Make a wish! Blink, and it's gone. It's a …", "shooting star", "spark, marshmallow", "Mouse has caught it!", new(Place.River, Mood.Night), done => done
            ? [Friend("mouse", 0, Pose.Cheer, 1), Pic("⭐", 0, 250, 300).Floating().Wobbles(8, .1f), Friend("panda", -560, Pose.Clap, 1)]
            : [Friend("panda", -560, Pose.PointUp, 1).FacingRight(), Pic(Star, 100, 130, 520).Floating().Bobs(90, -40, .2f, 1.4f)]),
        new("Grrr! Grrr! Is it a monster? What a …", "noise", "campfire, shooting star", "It's only Bear's tummy.", new(Place.Forest, Mood.Night), done => done
            ? [Friend("bear", -30, Pose.Knees, 1.25f).Feels(Feeling.Hungry), Text("Grrr!", 130, 330, 130, 400, color: "#FFC93C", weight: 800).Wobbles(10, .1f).Wobbles(10, .7f), Friend("fox", -600, Pose.Laugh, .95f)]
            : [Friend("fox", -560, Pose.Ears, 1.05f).Feels(Feeling.Scared), InTheDark("bush", 130, -90, 620).Wobbles(5, .2f).Wobbles(5, .9f), Text("Grrr!", 130, 130, 330, 400, color: "#FFC93C", weight: 800)]),
        new("A tiny light jumps out of the fire. Careful, Fox, it's a …", "spark", "sausage, marshmallow", "Ouch! Fox's tail needs a bath.", new(Place.CampSite, Mood.Night) { Without = Furnishing.Fire }, done => done
            ? [Friend("fox", 0, Pose.Cheer, 1, -200).Meant().Feels(Feeling.Surprised), Pic("🪣", 0, -190, 420), Pic("💦", 330, 60, 260).Floating().Comes(.1f), Friend("panda", -580, Pose.Laugh, .95f)]
            : [Campfire(-480, 480), Sparks(0, 130, 560).Bobs(40, 60, .2f, 1.2f), Friend("fox", 400, Pose.Refuse, .9f).Feels(Feeling.Scared)]));

    public Node V3() => PhotoWall("owl", Place.Night,
        [
            Taught("campfire", "Rule one: don't run near the fire. Sit down with us!", "It's warm, it's bright, and we sing round it."),
            Taught("spark", "Rule two: keep water near. A little spark can burn a hole!", "It jumps out of the fire, and it burns holes."),
            Taught("noise", "I can hear something. What's that noise in the bush?", "You can't see it, you can only hear it."),
            Words[3] with { Sentence = "A shooting star falls, but never on my head." },
        ],
        (AtNight(Log(-420, 620), Friend("panda", -560, Pose.Sit, 1.15f), Friend("pip", -280, Pose.Sit, 1.15f), Campfire(330, 560)),
            "Now the whole forest sings with us!", AtNight(
                Friend("panda", -600, Pose.PlayTheGuitar, 1.15f), Campfire(-60, 480), Friend("🦌", 430, Pose.Cheer, 1.1f), Friend("pip", 760, Pose.Sing, .9f), Pic("🎶", -60, 330, 260).Floating().Comes(.3f))),
        (AtNight(Campfire(-560, 420), Friend("fox", 260, Pose.Shoulders, 1.35f).Feels(Feeling.Surprised), Sparks(-60, 60, 430), Oval(250, -120, 90, 80, "#2B1A12", "#5A3A24").Comes(.7f), Pic("💨", 400, 20, 170).Floating().Comes(.9f), Pic("🪣", 700, -210, 360)),
            "Splash! The spark is out, and Fox is wet.", AtNight(
                Friend("bear", -500, Pose.Hold, 1.25f, holds: "🪣").FacingRight(), Pic("💦", -60, 130, 430).Floating().Comes(.2f), Friend("fox", 400, Pose.Shoulders, 1.3f).Feels(Feeling.Surprised))),
        (AtNight(Place.Forest, Friend("mouse", -560, Pose.Listen, 1.3f).FacingRight(), Friend("bear", -170, Pose.Mouth, 1.25f).FacingRight().Feels(Feeling.Scared), AsOne(InTheDark("bush", 480, -120, 620)).Wobbles(4, .2f).Wobbles(4, 1), Crack(480, 300, 1.6f)),
            "Crunch! It's only a hedgehog with our biscuits.", AtNight(Place.Forest,
                Friend("🦔", 360, Pose.Hold, 1.5f, holds: "🍪"), Friend("mouse", -620, Pose.Laugh, 1.2f), Friend("bear", -230, Pose.Shrug, 1.15f).Feels(Feeling.Shy))),
        (AtNight(Place.Hills, Friend("owl", -330, Pose.Head, 1.4f).Feels(Feeling.Surprised), Pic(Star, 700, 400, 560).Floating().Moves(300, 90, .1f, .8f)),
            "Oh! This one wants to sit with us.", AtNight(Place.Hills,
                Friend("owl", -400, Pose.Wave, 1.35f).FacingRight(), Pic("⭐", 700, 560, 560).Floating().Moves(330, -120, .2f, .7f).Wobbles(8, 1))));

    public Node V6() => Song("fox,panda", "picnic",
        ("Don't run near the campfire, sit down with me,",
            AtNight(Log(-330, 700), Friend("panda", -480, Pose.Sit, 1.1f), Campfire(260, 400), Friend("fox", 900, Pose.Run, 1.1f).Walks(560, .3f))),
        ("One sausage for Fox, and for Bear there are three!",
            AtNight(
                Friend("fox", -480, Pose.Hold, 1.1f, holds: Sausage),
                Friend("bear", 130, Pose.Clap, 1.15f).Feels(Feeling.Yummy),
                Flat("fork", 590, -10, 30, 660, "#A9704A", 14), AsOne(Enumerable.Range(0, 3).Select(i => Pic("sausage", 590, 230 - i * 165, 330).Floating().Wobbles(6, .2f + i * .3f))))),
        ("Listen, oh listen! What noise can it be?",
            AtNight(Place.Forest,
                Friend("fox", -620, Pose.Listen, 1.05f).FacingRight(),
                Friend("panda", -240, Pose.Listen, 1.05f).FacingRight(),
                Friend("bear", 140, Pose.Listen, 1.05f).FacingRight(),
                InTheDark("bush", 660, -100, 480))),
        ("A marshmallow snores in the top of a tree!",
            AtNight(Place.Meadow,
                Pic("🌳", 160, 20, 860),
                AsOne(
                    Pic(Marshmallow, 120, 210, 330).Floating().Bobs(0, 20, .3f, 1),
                    Stroke("M 0 0 Q 22 24 44 0", 9, Color.Ink, Color.Ink).At(70, 220), Stroke("M 0 0 Q 22 24 44 0", 9, Color.Ink, Color.Ink).At(170, 220), Oval(120, 180, 40, 30, "#F06A7E"),
                    Pic("nightcap", 130, 370, 210).Floating()).Sized(1.5f).At(-20, -190),
                Pic("💤", 600, 330, 260).Floating(),
                Friend("fox", -560, Pose.PointUp, 1.1f).FacingRight())),
        ("Fly, little spark, fly away from the wood,",
            AtNight(
                Campfire(0, 520),
                Pic("✨", 0, 40, 190).Moves(0, 430, .3f, 3.4f),
                Friend("pip", -560, Pose.Wave, 1.2f),
                Friend("panda", 560, Pose.Wave, 1.1f))),
        ("And say to the shooting stars: camping is good!",
            AtNight(Place.Beach,
                Pic(Star, -560, 360, 230).Moves(-160, 260, .2f, 3),
                Pic(Star, 130, 430, 260).Moves(560, 300, .4f, 3),
                Friend("fox", -620, Pose.Dance),
                Friend("pip", -220, Pose.Dance, 1.1f),
                Friend("bear", 220, Pose.Dance),
                Friend("panda", 640, Pose.Dance))));
}
