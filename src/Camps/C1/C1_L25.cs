using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 1: Teddy's day. He is tickled awake, sees the whole world, and tickles somebody himself in the end.</summary>
public sealed partial class C1_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 1 test", "🏆");

    const string Teddy = "🧸", Laughs = "Teddy laughs", LaughsMore = "Teddy laughs more", Sleeps = "Teddy sleeps", Feather = "tickling feather";

    [ModuleInitializer]
    internal static void PaintTeddy()
    {
        Sprite.Paint(Sleeps, 1024, () => Framed(C1_L04.Teddy("sleeps"), Pic("💤", 380, 330, 200)));
        Sprite.Paint(Laughs, 1024, () => Framed(C1_L04.Teddy("laughs", 9, .97f, with: Laugh()), Pic("💛", 400, 250, 170)));
        Sprite.Paint(LaughsMore, 1024, () => Framed(C1_L04.Teddy("laughs", -9, 1.03f, with: Laugh()), Pic("💛", -400, 320, 190)));

        static Node Laugh() => AsOne(Cut("M -78 0 Q 0 24 78 0 C 74 104 -74 104 -78 0 Z", 10, "#8E2B3A", "#5F1826").At(0, 128), Oval(0, 66, 76, 34, "#FF9A9A", "#E86A74"));
        static Node Framed(Node teddy, Node with) => Group("", 0, 0, 1000, 1000, teddy.At(0, 0), with);
    }

    public Node V0() => Test(
            Tickle(),
            Colours(),
            Body(),
            Numbers(),
            Family(),
            School(),
            Farm(),
            OnAndOff(),
            Hungry(),
            Feelings(),
            Pack(),
            Tidy(),
            Songs())
        .Ends(
            ("mei tired", "Good night, Teddy!", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("fox", -430, Pose.SleepInBed, 1.1f, -320),
                Friend("mei", 600, Pose.Wave, 1.1f).Feels(Feeling.Tired),
                Pic(Teddy, 170, -190, 360))),
            ("fox", "Ah … ah … achoo!", View(new(Place.Bedroom, Mood.Night), 1.5f, 200, 40,
                Friend("fox", -60, Pose.Sneeze, 1.9f, -780),
                Pic(Feather, -560, 130, 420).Mirrored().Wobbles(12, .1f).Wobbles(12, .7f),
                Pic(Teddy, -720, -160, 560).Wobbles(6, .3f))));

    // Teddy's head lies on the pillow, and the blanket reaches up to his chin.
    static Node InBed(float x, float y, float width) => Group("bed", x, y, 0, 0,
        Pic("scenery/wooden bed", 0, 0, 1150),
        Group("head", -330, 95, 560, 270, new Mask(), C1_L04.Teddy("sleeps").At(0, -150).Sized(.7f)).Turned(90),
        Duvet(90, 30, 620, 330, Color.Blue, Side.Left),
        Pic("💤", -240, 330, 190)).Sized(width / 1150);

    // Where the feather tickles him he laughs; elsewhere he sleeps on.
    static Node Tickle()
    {
        var part = new C1_L25_V1 { _mouse = Later(C1_L04.Plume()), correctDelay = 1.8f };
        part._mouse.Size = new(200, 200);
        string[] parts = ["foot", "tummy", "hand", "arm", "nose"];
        part.CardList = [.. parts.Select((name, i) => C1_L04.Spot(name).Calls(part.OnCardClick, i))];
        // He has two feet, two hands and two arms.
        var others = parts.Index().Where(p => p.Item is "foot" or "hand" or "arm").Select(p => C1_L04.Spot(p.Item).Calls(part.OnCardClick, p.Index)).ToArray();
        foreach (var other in others) other.Position *= new Vector2(-1, 1);
        var teddy = Pic(Sleeps, 0, 55, 1000);
        part._animation = teddy.Add(new AnimateSpriteList
        {
            anim_interval = .34f,
            isAuto = false,
            isOneplay = true,
            charSprites = [Laughs, LaughsMore, Laughs, LaughsMore, Laughs, Sleeps],
        });
        return Asked(part, [.. parts.Select(name => $"Tickle his {name}.")], 
            [
                // It gets light while he is tickled.
                WithEachQuestion(new[] { Mood.Night, Mood.Night, Mood.Evening, Mood.Evening, Mood.Day }.Select(hour => Landscape(new(Place.Bedroom, hour) { Without = Furnishing.Bed }, 1.3f, 250, 60))),
                Box(0, -40, 1500, 620, 90, "#D99A5E", "#B97840"),
                Pic("pillow", -420, 60, 620).Turned(-14).Floating(),
                Pic("pillow", 420, 60, 620).Turned(14).Mirrored().Floating(),
                Duvet(0, -420, 1700, 330, Color.Blue),
                Friend("mouse", 640, Pose.Hush, .75f, -265).Floating(),
                teddy, .. part.CardList, .. others, part._mouse,
            ])
            .Opens(
                ("pip", "Shh! Teddy is asleep.", Page(Place.Bedroom,
                    InBed(-190, -100, 1150),
                    Friend("pip", 620, Pose.Hush, 1.3f, -420))),
                ("fox happy", "Here is a feather!", View(new(Place.Bedroom), 1.5f, -200, 60,
                    Pic(Sleeps, -560, -130, 620),
                    C1_L04.Tickler("fox", new(-400, -90), 1.5f, 8))));
    }

    // What he finds flies to a picnic. The sheep has none of the colours.
    static Node Colours() => new TestOneTapPart2().LooksFor(Place.Garden,
            [
                Landscape(new(Place.Garden), 1.2f, 0, 50),
                Oval(-610, -330, 760, 150, "#FFFFFF", "#D5DDF0"),
                Friend("🐑", -700, Pose.Sit, 1.15f, -330),
                Pic("scenery/cherry", -190, 60, 900),
                Pic("scenery/cherry bough", 690, 420, 900),
            ],
            [
                Spot("apple", "🍎", -190, 210, 270, apple => apple.Moves(-600, 60, .1f, .4f).Leaves(.5f),
                    Pic("🍎", -520, -270, 200).Floating().Comes(.5f).Sounds("fx:bounce", .5f)),
                Spot("banana", 40, -250, 280, 250, AsOne(Pic("🍌", 0, -255, 270), Friend("mouse", 200, Pose.Sit, .45f, -360)),
                    Pic("🍌", 0, -255, 270).Moves(-440, -290, .3f, .6f),
                    Friend("mouse", 200, Pose.Jump, .45f, -360).Feels(Feeling.Surprised)),
                Spot("frog", 430, -220, 300, 300, Friend("🐾🐸", 430, Pose.Sit),
                    Friend("🐾🐸", 430, Pose.Laugh).Bobs(0, 130, .1f).Bobs(0, 130, .8f).Sounds("fx:bounce", .5f)),
                Spot("carrot", 770, -215, 280, 330, AsOne(Pic("🥕", 770, -190, 300).Turned(135), Pic("scenery/earth", 770, -300, 330)),
                    Friend("rabbit", 770, Pose.Cheer, .8f, -340, "🥕").Moves(770, -290, .1f, .3f),
                    Pic("scenery/earth", 770, -310, 400)),
                Spot("grapes", "🍇", 640, 200, 340, grapes => grapes.Moves(-330, -200, .1f, .7f)),
            ],
            ("Which one is red?", "apple"),
            ("Which one is yellow?", "banana"),
            ("Which one is green?", "frog"),
            ("Which one is orange?", "carrot"),
            ("Which one is purple?", "grapes"))
        .Opens(
            ("pip happy", "Good morning, Teddy!", Page(Place.Bedroom,
                C1_L04.Teddy("awake", awake: true),
                Pic("🌞", -640, 250, 330),
                Friend("pip", 660, Pose.Cheer, 1.15f))),
            ("fox", "Are you hungry? Come into the garden!", Page(Place.Garden,
                Friend("fox", -150, Pose.Run, 1.3f, -400).FacingRight().Moves(60, -400, .1f, 1.5f),
                Pic(Teddy, -560, -160, 480).Moves(-350, -160, .1f, 1.5f).Wobbles(8, .2f).Wobbles(8, .9f))));

    // Mei is so near that her own face is touched. She and the others then do it, too, whatever the child has touched.
    static Node Body()
    {
        var part = new C1_L25_V3 { correctDelay = 1.8f };
        (string Name, Pose Pose, float X, float Y, float Width, float Height)[] body =
        [
            ("eyes", Pose.Eyes, 0, 12, 380, 112),
            ("ears", Pose.Ears, -285, -25, 130, 170),
            ("nose", Pose.Nose, 0, -83, 130, 72),
            ("mouth", Pose.Mouth, 0, -164, 230, 84),
            ("head", Pose.Head, 0, 240, 560, 250),
        ];
        static Node All(Pose pose) => AsOne(Friend("bear", -690, pose, .95f, -370), Friend("fox", 690, pose, 1.05f, -370), Friend("mei", 0, pose, 2.6f, -955).Meant());
        part.CardList = [.. body.Select((b, i) => Marked(b.Name, b.X, b.Y, b.Width, b.Height).Calls(part.OnCardClick, i))];
        // She has two ears.
        var otherEar = Marked("other ear", -body[1].X, body[1].Y, body[1].Width, body[1].Height).Calls(part.OnCardClick, 1);
        part._relatedParent = Group("poses", 0, 0, World.Width, World.Height,
            body.Select(_ => Later(WithEachQuestion(body.Select(b => All(b.Pose))))).Prepend(All(Pose.Stand)));
        return Asked(part, [.. body.Select(b => $"Touch the {b.Name}.")], [Landscape(new(Place.Playground), 1.3f, 0, 40), part._relatedParent, .. part.CardList, otherEar])
            .Opens(("mei happy", "Let's play! You touch, and we touch, too.", Page(Place.Playground,
                Friend("mei", 0, Pose.Dance, 1.5f, -450),
                Friend("fox", -640, Pose.Clap, 1.1f),
                Friend("bear", 640, Pose.Clap, 1.1f))));
    }

    static readonly string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];

    // Teddy hangs on all of them, and the park comes nearer with each that pops. In each there are as many sweets as its number says.
    static Node Numbers()
    {
        const float low = -170;
        var part = new C1_L25_V4 { _mouse = Pin(), tapDelay = 1.5f, correctDelay = 1.5f };
        // Question and balloon i are about number i + 1. They don't hang in their order.
        Vector2 At(int i) => new(-720 + i * 3 % 10 % 5 * 360, i * 3 % 10 < 5 ? 290 : 50);
        part.CardList = [.. numbers.Select((_, i) => Spot($"{i}", At(i).X, At(i).Y, 250, 280,
            AsOne(Cord("#FFFFFFB0", 5, new(0, low), At(i) - new Vector2(0, 140)), OnACord(Balloons.Full(Balloons.Colours[i % 6], At(i).X, At(i).Y, 225, $"{i + 1}"))),
            Pic("💥", At(i).X, At(i).Y, 330).Leaves(.4f).Sounds("fx:pop", .1f),
            AsOne(InRows(i + 1, 5, 96, 96, At(i).X, At(i).Y).Select((at, n) => Pic("🍬", at.X, at.Y, 92).Moves(n % 3 * 50 - 50, low - 130, .8f + n * .05f, .6f).Leaves(1.4f + n * .05f)))).Calls(part.OnCardClick, i))];
        part._wrongParent = Group("wrong signs", 0, 0, 0, 0, numbers.Select((_, i) => WrongSign(150).At(At(i).X, At(i).Y)));
        return Asked(part, [.. numbers.Select(n => $"Pop the balloon with the number {n}.")],
            [
                new Backdrop(Place.Park),
                WithEachQuestion(OnTheWayDown().Select((sight, i) => AsOne(
                    Landscape(new(Place.Park), 1.7f, 0, i * 34 - 375).Moves(0, i * 34 - 341, .1f, 1.2f),
                    AsOne(sight).Moves(0, 70, .1f, 1.2f)))),
                // The lower balloons are before the strings of the upper ones.
                .. part.CardList.OrderByDescending(balloon => balloon.Position.Y),
                Pic(Teddy, 0, low - 110, 380).Floating().Wobbles(6, .2f),
                part._wrongParent,
                part._mouse,
            ])
            .Opens(
                ("pip surprised", "Oh no! Teddy can fly!", Page(Place.Park,
                    Group("flight", 230, -180, 0, 0,
                        AsOne(SideBySide(3, 210).Select(x => Cord("#FFFFFF", 6, new(0, 100), new(x, 230)))),
                        AsOne(SideBySide(3, 210).Select((x, i) => Balloons.Full(Balloons.Colours[i], x, i == 1 ? 370 : 330, 200, $"{i + 1}"))),
                        Pic(Teddy, 0, 0, 380).Floating()).Moves(230, -50, .1f, 2),
                    Friend("pip", -480, Pose.PointUp, 1.4f, -450))),
                ("fox", "Here is a pin. Pop the balloons!", View(new(Place.Park), 1.4f, 200, 60,
                    Friend("fox", 0, Pose.Hold, 1.8f, -680, "📌"))));
    }

    /// <summary>What he comes past, beside him.</summary>
    static Node[][] OnTheWayDown()
    {
        const float left = -640, right = 640;
        return
        [
            [Near("cloud", right, -420, 520), Friend("🐦", right, Pose.Cheer, .6f, -400).Floating()],
            [Pic("hot-air-balloon", left, -300, 310).Floating()],
            [Pic("🪁", right, -300, 300).Floating()],
            [Friend("owl", left, Pose.Fly, .55f, -440).Floating()],
            [Near("oak", right, -580, 900), Friend("🐒", right, Pose.Wave, .7f, -290).Floating()],
            [Near("cottage", left, -490, 800), Friend("🐈", left + 25, Pose.Wave, .65f, -175).Floating()],
            [Near("ladder", right, -330, 620), Friend("jun", right, Pose.Wave, .75f, -400).Floating()],
            [Near("slide", left, -260, 560), Friend("mouse", left - 130, Pose.Cheer, .6f, -130).Floating()],
            [Friend("rabbit", right, Pose.Jump, 1, -400)],
            [Friend("pip", left, Pose.Catch, 1, -430), Friend("fox", right, Pose.Cheer, 1, -430)],
        ];
    }

    // Its own string hangs loose.
    static Node OnACord(Node balloon)
    {
        balloon["string"].Hide();
        return balloon;
    }

    // They sit for a photo, and he goes from lap to lap.
    static Node Family()
    {
        (string Who, string Name, Pose Pose, float X, float Size, float Foot, float Lap)[] family =
        [
            ("grandma", "Grandma", Pose.Sit, -250, 1.05f, -330, 235),
            ("dad", "Dad", Pose.Stand, 690, 1.1f, -400, 200),
            ("mei", "Mei", Pose.SitOnTheGround, 0, 1, -440, 110),
            ("grandpa", "Grandpa", Pose.Sit, 250, 1.05f, -330, 235),
            ("mum", "Mum", Pose.Stand, -690, 1.1f, -400, 200),
        ];
        return new TestOneTapPart().LooksFor(Place.LivingRoom,
                [
                    WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Day, Mood.Evening, Mood.Evening }.Select(hour => Landscape(new(Place.LivingRoom, hour) { Without = Furnishing.Sofa }, 1.3f, 0, 60))),
                    Furniture("sofa", 0, -170, 1.75f),
                ],
                [.. family.OrderBy(f => f.Name == "Mei").Select(f => Playing(f.Name, f.X, f.Name == "Mei" ? -230 : 30, 330, f.Name == "Mei" ? 400 : 560,
                    Friend(f.Who, f.X, f.Pose, f.Size, f.Foot).Feels(Feeling.Happy),
                    AsOne(Friend(f.Who, f.X, f.Pose, f.Size, f.Foot).Feels(Feeling.Laughs), Pic(Teddy, f.X, f.Foot + f.Lap, 260).Floating()).Bobs(0, 40, .3f).Bobs(0, 40, .9f)))],
                [.. family.Select(f => ($"Where is {f.Name}?", f.Name))])
            .Opens(
                ("bear surprised", "Oh! Hello, Teddy!", Page(Place.Park,
                    Friend("bear", 0, Pose.Lie, 1.5f, -330),
                    Pic(Teddy, -60, 620, 400).Moves(-60, 60, .1f, .5f).Bobs(new(-60, 60), 0, 130, .6f, .3f).Sounds("fx:bounce", .6f))),
                ("mei happy", "Come in, Teddy! This is my family.", Page(Place.LivingRoom,
                    Friend("mei", -260, Pose.Hold, 1.5f, -460, Teddy),
                    Pic("scenery/open door", 480, -30, 860))));
    }

    // Everything on the teacher's table is awake.
    static Node School()
    {
        const float table = -130;
        static Node Robot(float x) => Pic("🤖", x, table + 165, 350);
        static Node Bag() => Pic("🎒", 170, table + 160, 340);
        return new TestOneTapPart().LooksFor(Place.Classroom, [Table(0, -430, 1840, table + 430)],
                [
                    Spot("robot", -700, table + 165, 330, 350, Robot(-700),
                        Robot(-700).Bobs(0, 60, .1f).Wobbles(14, .2f).Bobs(0, 60, .8f).Wobbles(14, .9f),
                        Pic("🎵", -520, 290, 170).Comes(.3f)),
                    // It writes on the blackboard.
                    Spot("pencil", -290, table + 140, 260, 300, Pic("✏️", -290, table + 140, 290),
                        Pic("✏️", -290, table + 140, 290).Moves(-30, 130, .1f, .3f).Moves(-60, 300, .4f, .3f).Moves(150, 230, .7f, .4f),
                        Stroke("M 0 0 C -150 -110 -80 -220 0 -130 C 80 -220 150 -110 0 0", 22, "#FF9FB6").At(-90, 130).Comes(.7f)),
                    Spot("school bag", 170, table + 160, 320, 340, Bag(),
                        Friend("mouse", 170, Pose.Cheer, .9f, table).Moves(170, table + 50, .1f, .3f),
                        Bag()),
                    Spot("scissors", 580, table + 120, 280, 270, Pic("✂️", 580, table + 125, 270),
                        Pic("✂️", 580, table + 125, 270).Wobbles(12, .1f, .15f).Wobbles(12, .6f, .15f),
                        AsOne(SideBySide(4, 150).Select((x, i) => Pic("⭐", 580 + x, 80 + i % 2 * 30, 130).Comes(.3f + i * .2f)))),
                    Spot("kite", "🪁", 650, 290, 310, kite => kite.Moves(500, 250, .1f, .5f).Moves(1300, 700, .6f, .8f)),
                ],
                ("Where is the robot?", "robot"),
                ("What do we write with?", "pencil"),
                ("What can fly?", "kite"),
                ("Where is the school bag?", "school bag"),
                ("Find the scissors.", "scissors"))
            .Opens(("owl happy", "Sit down, Teddy! This is our school.", Page(Place.Classroom,
                Friend("owl", 560, Pose.Explain, 1.3f, -420),
                Pic(Teddy, -300, -10, 480),
                Table(-300, -430, 760, 210),
                Pic("📕", -130, -160, 190))));
    }

    static Node Farm() => new TestOneTapPart().LooksFor(Place.Farm,
            [Landscape(new(Place.Farm), 1.2f, 0, 70), Oval(-640, -320, 560, 150, "#9A6A45", "#6B432A")],
            [
                Spot("pig", -640, -170, 400, 340, Friend("🐖", -670, Pose.Stand, 1.1f, -330),
                    Friend("🐖", -690, Pose.Jump, 1.1f, -330).Sounds("fx:splash", .4f),
                    Oval(-640, -360, 620, 110, "#9A6A45", "#6B432A"),
                    AsOne(SideBySide(5, 120).Select((x, i) => Oval(-640 + x, -300, 60, 60, "#8A5C3A").Moves(-640 + x * 2, -80 + i % 2 * 90, .2f, .4f).Leaves(.7f)))),
                // She laughs so much that her milk is ready.
                Spot("cow", -160, -60, 480, 560, Friend("🐄", -160, Pose.Stand, 1.15f, -300),
                    Friend("🐄", -160, Pose.Cheer, 1.15f, -300),
                    Pic("🥛", 60, -260, 190).Comes(.5f)),
                Spot("frog", 250, -270, 260, 240, Friend("🐾🐸", 250, Pose.Sit, .9f, -400),
                    Friend("🐾🐸", 250, Pose.Cheer, .9f, -400, wears: "king's crown").Bobs(0, 90, .1f).Sounds("fx:bounce", .5f)),
                Spot("cat", 560, -130, 330, 330, Friend("🐈", 560, Pose.Sit, 1.1f, -290),
                    Friend("🐈", 560, Pose.Wave, 1.1f, -290),
                    Pic("🎵", 700, 90, 170).Comes(.3f)),
                Spot("chick", 830, -310, 200, 200, Friend("🐥", 830, Pose.Stand, .55f, -400),
                    Friend("🐥", 830, Pose.Jump, .55f, -400).Bobs(0, 160, .1f).Bobs(0, 160, .8f)),
            ],
            ("Who is pink?", "pig"),
            ("Who says moo?", "cow"),
            ("Who is green?", "frog"),
            ("Who says meow?", "cat"),
            ("Who is small and yellow?", "chick"))
        .Opens(("fox happy", "Look, Teddy! This is a farm.", Page(Place.Farm,
            Friend("fox", 30, Pose.RideAHorse, 1.3f, -400),
            Pic(Teddy, 260, 160, 260))));
}
