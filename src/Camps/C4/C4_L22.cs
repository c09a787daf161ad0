using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Rabbit has a new home and forgets which door is hers. She knocks at them all and meets her neighbours.</summary>
public sealed partial class C4_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Knock, knock!", "🚪");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Paper,
        Place.Paper,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Paper,
        Place.Street,
    ];

    public override string[] Hosts => ["rabbit", "rabbit", "rabbit", "snail", "rabbit", "rabbit", "rabbit", "bear"];

    public override Word[] Words =>
    [
        new("knock", "knock", "I knock at the door: knock, knock!", "The door is closed. What do I do with my hand?"),
        new("neighbour", "neighbour", "My neighbour lives next door.", "He lives next door, and he waves to me. Who is he?"),
        new("lift", "open lift", "The lift goes up and down.", "I press a button, and up it goes. What is it?"),
        new("upstairs", "upstairs", "Rabbit is upstairs.", "Rabbit is in the room under the roof. Where is she?"),
        new("downstairs", "downstairs", "Now Rabbit is downstairs.", "Rabbit goes down, and there is a room above her. Where is she?"),
    ];

    public override Phrase[] Phrases => ["Who lives upstairs?", "Knock four times."];

    public override Phrase[] Tale => ["Rabbit has a new home and forgets which door is hers.", "She knocks at them all and meets her neighbours."];

    const string Bricks = "warm brick front";

    [ModuleInitializer]
    internal static void PaintTheFront() => Sprite.Paint(Bricks, 1024, canvas =>
    {
        Drawn.Fill(canvas, "M 0 0 H 1024 V 1024 H 0 Z", "#FFE3C4", "#F7CFA6");
        string[] bricks = ["#F3A683", "#EE9873", "#F5B08F", "#E98F6C"];
        for (var row = 0; row < 22; row++)
            for (var i = -1; i < 9; i++)
                Drawn.Fill(canvas, $"M {i * 118 + row % 2 * 59 + 5} {row * 47 + 4} h 108 v 38 h -108 Z", bricks[(i + row * 3 + 5) % 4], bricks[(i + row + 6) % 4]);
    });

    /// <summary>The front of a house with two floors, on which doors stand; a lamp is between every two of them.</summary>
    static Node Front(float x, float width, float upper, float lower, params float[] between) => AsOne(
        Scenic.Stretched(Bricks, x, 60, width, 1100),
        AsOne(new[] { upper, lower }.Select(floor => AsOne(Scenic.Plank(x, floor, width, 40), AsOne(between.Select(at => AsOne(
            Pic("soft light", at, floor + 300, 330).Floating(), Pic("🏮", at, floor + 330, 110).Floating(), Pic("🪴", at, floor + 85, 150))))))));

    // Behind one of the doors is her own home.
    public Node V7()
    {
        (int Knocks, int Door, Func<int, Node> Who, string Voice, string Line, string Reply)[] asked =
        [
            (3, 5, _ => AsOne(Scenic.Box(0, -10, 250, 390, 0, "#DDF6F2", "#A9DDE0"), Friend("bear", 0, Pose.Ears, .6f, -170).Wears(Clothes.Bathing).Floating(), Near("long bath", 0, -135, 290), Pic("🫧", 90, 110, 110)),
                "bear", "Where is my home? Knock three times on door five.", "I'm in the bath! Splash!"),
            (2, 2, _ => Friend("robot", 0, Pose.Dance, .68f, -195), "robot", "That's not my home. Knock twice on door two.", "Beep! Come in and dance!"),
            (4, 7, _ => AsOne(Friend("owl", 0, Pose.Think, .72f, -195, wears: "nightcap").Feels(Feeling.Tired), Pic("💤", 100, 150, 90)), "owl", "Now knock four times on door seven.", "Shh! I'm sleeping."),
            (1, 4, _ => AsOne(Pic("elephant faces us", 0, -20, 430).Floating()), "grandpa", "Knock once on door four.", "Hello! My flat is too small."),
            (2, 3, _ => Friend("🐒", 0, Pose.Hold, .85f, -195, "🍌"), "jun", "Knock twice on door three.", "Do you want a banana?"),
            (5, 8, _ => Friend("zarir", 0, Pose.Cheer, .68f, -195, wears: "👻"), "zarir", "Knock five times on door eight.", "Boo! It's only me, Zarir!"),
            (4, 6, _ => AsOne(
                    Scenic.Box(0, -10, 260, 400, 0, "#F2FAFF", "#A9DBFA"), Pic("🥛", -75, 138, 90), Pic("🧀", 10, 128, 80), Pic("🥚", 85, 124, 60), Scenic.Box(0, 84, 250, 12, 4, "#FFFFFF", "#C6DDEE"),
                    Friend("🐧", 0, Pose.Stand, .55f, -195), Pic("❄️", -95, -30, 60), Pic("❄️", 95, 30, 60)),
                "mouse", "Knock four times on door six.", "Brr! I live in the fridge."),
            (3, 1, _ => AsOne(Pic("🎂", 0, -90, 230), Friend("mouse", 0, Pose.Cheer, .5f, 10).Floating()), "rabbit", "Only one door is closed! Knock three times on door one.", "This is my home! And here is a cake for us all."),
        ];
        string[] number = ["red", "orange", "green", "blue", "purple", "yellow", "pink", "white"];
        var part = new C4_L22_V7
        {
            questions = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _extraQuestion = a.Reply,
                _extraAudio = Spoken(a.Reply, a.Voice),
            })],
            data = [.. asked.Select(a => new C4_L22_V7_Data { count_num = a.Knocks, answer_num = a.Door })],
            openSprite = "open door", cursorTexture = "🤚🏻", cursorTexture_1 = "✊🏻", hotSpot = new(75, 30), f_1 = "flag up",
            knock_clip = "fx:knock", right_clip = "fx:right",
        };
        // Whoever opens fills the stage for a moment.
        var near = Enumerable.Range(0, 8).Select(i => Later(Group("near", 0, 0, World.Width, World.Height,
            Front(0, 1960, 700, -470, -640, 640),
            AsOne(Pic("open door", 0, 0, 415), asked.First(a => a.Door == i + 1).Who(0)).Sized(2.3f).At(0, 20))).Leaves(2.6f)).ToArray();
        foreach (var picture in near) picture.Touchable = false;
        Node Entrance(int i)
        {
            var who = asked.First(a => a.Door == i + 1).Who;
            return Group($"{i + 1}", -440 + i % 4 * 400, i < 4 ? -150 : 280, 320, 420,
                new Shape { Color = Color.Clear },
                Named("img", Pic($"{number[i]} door", 0, 0, 415)),
                Named("txt", Pill("", 0, 110, 110, 110, Color.White, Text($"{i + 1}", 76, 0, 0, 104, 110, weight: 800))),
                Later("inside", AsOne(new PopUp(), new Brings { what = near[i] }, who(0))),
                Later("count",
                    AsOne(
                        new PopUp(),
                        Pill("drop", 105, 130, 160, 160,
                            Color.Yellow,
                            Text("1", 100, 0, 0, 130, 140, weight: 800)))), WrongSign(180)).Calls(part.onClickBtn);
        }

        var flag = Pic("flag down", -760, -30, 640);
        part.flag = flag.Get<Picture>();
        return On(Place.Street, Scene(part,
        [
            Front(165, 1640, 62, -368, -240, 160, 560),
            flag,
            .. Enumerable.Range(0, 8).Select(Entrance),
            .. near,
        ]));
    }
}
