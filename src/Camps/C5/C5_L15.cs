using System.Runtime.CompilerServices;
using static Kestova.Lessons.Drawn;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A heavy basket goes up the hill, and the ants inside it have a good time.</summary>
public sealed class C5_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's have a picnic!", "🧺");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Garden,
        Place.Park,
        Place.Meadow,
        Place.Forest,
        Place.Meadow,
        Place.Kitchen,
        Place.Hills,
    ];

    public override string[] Hosts => ["jun", "rabbit", "panda", "mei", "snail", "mei", "mei", "bear"];

    public override Word[] Words =>
    [
        new("picnic", "picnic", "Let's have a picnic under the tree!", "What can we do with a basket and a tree?"),
        new("sandwich", "🥪", "There is cheese in the sandwich.", "Where does the cheese hide?"),
        new("biscuit", "🍪", "The biscuit is round and sweet.", "What is round and says crunch?"),
        new("peanuts", "🥜", "The peanuts have hard shells.", "What lies inside a hard shell?"),
        new("lemonade", "lemonade", "I'm thirsty. I want some lemonade.", "What does a thirsty friend want?"),
    ];

    public override Phrase[] Phrases => [("Let's sit under the tree.", "🌳"), ("Do we have juice?", "🧃")];

    public override Phrase[] Tale => ["The friends carry a heavy basket up the hill.", "When they open it, the ants have already had their picnic."];

    [ModuleInitializer]
    internal static void Paint()
    {
        // It has eaten a whole plate of biscuits.
        Sprite.Paint("full bird", 512, canvas =>
        {
            Line(canvas, "M 210 460 V 500 M 186 502 H 232 M 302 460 V 500 M 280 502 H 326", "#F5A623", 14);
            Line(canvas, "M 256 70 Q 232 40 240 14 M 262 70 Q 268 36 296 26", "#C8174F", 20);
            Fill(canvas, "M 256 60 A 212 205 0 0 1 256 470 A 212 205 0 0 1 256 60 Z", "#FF6A8E", "#D91E56");
            Fill(canvas, "M 256 262 A 140 100 0 0 1 256 462 A 140 100 0 0 1 256 262 Z", "#FFE3D0", "#FFC2B0");
            Fill(canvas, "M 62 240 Q 4 250 14 330 Q 70 340 96 290 Z M 450 240 Q 508 250 498 330 Q 442 340 416 290 Z", "#D91E56", "#A90F42");
            Line(canvas, "M 148 190 Q 172 158 196 190 M 316 190 Q 340 158 364 190", "#4A1630", 14);
            Fill(canvas, "M 214 206 Q 256 178 298 206 Q 284 254 256 262 Q 228 254 214 206 Z", "#FFD24A", "#F09A1A");
        });
        Sprite.Paint("biscuit crumbs", 512, canvas =>
        {
            foreach (var (x, y, size) in new[] { (90f, 120f, 70f), (250, 60, 54), (400, 150, 76), (170, 280, 60), (330, 320, 70), (240, 440, 50) })
                Line(canvas, FormattableString.Invariant($"M {x} {y} l 14 8"), "#C98B45", size);
        });
    }

    static Node Basket(float x, float y, float size = 330) => Figure("🧺", x, y, size);

    // Ants walk in a row, and look where they go.
    static IEnumerable<Node> Ants(int count, float x, float y, float way, float at, float seconds) => Enumerable.Range(0, count).Select(i =>
    {
        var ant = Figure("🐜", x + i * 165, y, 140);
        if (way > 0) ant.Scale = new(-1, 1);
        return ant.Moves(x + i * 165 + way, y, at + i * .12f, seconds);
    });

    public Node V1() => Story(
        ([("mei", "Let's have a picnic! Do we have sandwiches?"), ("jun", "Yes! And biscuits, peanuts and lemonade.")],
            Page(Place.Garden,
            [
                Friend("mei", -520, Pose.Point),
                Friend("jun", 560, Pose.Point),
                .. new Sprite[] { "🥪", "🍪", "🥜", "lemonade" }.Select((food, i) => Figure(food, 330, 150, 170)
                    .Comes(4.2f + i * .6f).Moves(20, 290, 4.4f + i * .6f, .4f).Moves(20, -170, 4.8f + i * .6f, .3f).Leaves(5.1f + i * .6f)),
                Basket(20, -190, 400),
            ])),
        ([("bear", "Oof! Why is the basket so heavy?"), ("rabbit", "Go on, Bear! It isn't far.")],
            Page(Place.Hills,
            [
                Friend("rabbit", 130, Pose.Cheer).Moves(760, -250, .2f, 6),
                Friend("bear", -330, Pose.Carry, 1.05f, holds: "🧺").Feels(Feeling.Effort).Moves(330, -290, .2f, 6),
                .. Ants(4, -1350, -285, 700, .2f, 5),
            ])),
        ([("mei", "Let's sit under the tree."), ("jun", "I'm so hungry! Open the basket, Bear.")],
            Page(Place.Hills,
                Pic("🌳", 120, 70, 860),
                Friend("mei", -1150).Walks(-620).Does(Pose.SitOnTheGround, 1.6f).Feels(Feeling.Happy),
                Friend("jun", 1150).Walks(640).Does(Pose.SitOnTheGround, 1.6f).Feels(Feeling.Hungry, 2.6f),
                Friend("bear", -260, Pose.SitOnTheGround).Feels(Feeling.Friendly),
                Basket(180, -230, 300).Turns(6, 3, .2f).Turns(-6, 3.3f, .2f).Turns(6, 3.6f, .2f).Turns(0, 3.9f, .2f))),
        ([("bear", "One, two, three … Oh no! Ants!"), ("mei", "Where are our sandwiches?")],
            Page(Place.Hills,
            [
                Pic("🌳", 560, 70, 860),
                Friend("mei", -720, Pose.Ears, .9f).Feels(Feeling.Surprised),
                Friend("bear", -330, Pose.Point).Does(Pose.SitOnTheGround, 1.8f).Feels(Feeling.Surprised, 1.8f),
                .. Ants(5, 60, -285, 140, 1.2f, 4).Select((ant, i) => ant.Comes(.8f + i * .3f)),
                Basket(180, -170, 360).Turns(-75, .5f, .4f),
            ])),
        ([("🐜", "Thank you for the picnic! Everything is yummy."), ("bear", "So you sit in the basket, and I carry you up the hill?")],
            Page(Place.Hills,
            [
                Friend("bear", -560, Pose.Think, 1.1f).Feels(Feeling.Angry, 3.6f),
                .. new[] { (190f, 40f), (330, 70), (470, 40) }.Select((p, i) => Figure("🐜", p.Item1, p.Item2, 170)
                    .Turns(i % 2 == 0 ? 12 : -12, .6f, .3f).Turns(0, 1, .3f)),
                Big("🥪", 330, 190, 150),
                Big("🧺", 330, -150, 520),
            ])),
        ([("bear", "I'm hungry. And I'm so tired!"), ("🐜", "Then let's carry you home, Bear. One, two, one, two!")],
            Page(new Backdrop(Place.Hills, Mood.Evening),
            [
                Friend("bear", 300, Pose.Sleep, 1.05f, -215).Moves(-330, -215, 2.4f, 6),
                .. Ants(5, -30, -285, -630, 2.4f, 6),
            ])))
        .Speaks("🐜", with: "mouse");

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Hills,
            Pic("🌳", 200, -60, 440),
            Oval(60, -290, 600, 90, "#FF8A7A", "#E8604F").Edged(12, Color.White),
            Friend("mei", -110, Pose.SitOnTheGround, .78f).Feels(Feeling.Happy),
            Pic("🧺", 200, -215, 190)),
        Page(Place.Park,
            Pic("🧀", 190, -100, 130).Moves(-10, 60, .4f, .7f),
            Pic("🥪", 220, -150, 320),
            Friend("mouse", -120, Pose.Cheer, .95f).Feels(Feeling.Yummy)),
        Page(Place.Park,
            Friend("panda", -90, Pose.Clap, .78f).Feels(Feeling.Hungry),
            Big("🍪", 230, -140, 290).Turns(-360, .2f, 1.4f)),
        Page(Place.Forest,
            Pic("🐿️", -110, -150, 300),
            Big("🥜", 200, -200, 220),
            Pic("🔨", 290, 40, 190).Turns(-50, .3f, .2f).Turns(20, .6f, .15f),
            Pic("💥", 190, -80, 110).Comes(.7f)),
        Page(Place.Garden,
            Friend("jun", -80, Pose.Point, .85f).Feels(Feeling.Hungry),
            Pic("☀️", -220, 90, 110),
            Big("lemonade", 240, -130, 320)));

    public Node V3() => Dialogue(
        ("panda tired sitontheground", "I'm thirsty. Do we have juice, Snail?", "snail at 330"),
        ("snail", "No, we don't. But we have lemonade.", "lemonade at 0 -230 size .6"),
        ("panda drinks lemonade", "And do we have biscuits?", "lemonade goes"),
        ("snail proud", "Yes, we do. They are on my back.", "panda hungry"),
        ("panda surprised thinks at 20", "On your back? I can't see them."),
        ("snail surprised", "Look up! That bird is very happy.", "full bird at 640 235 size .8, biscuit crumbs at 20 85 size .42, panda surprised"))
        .Behind(
            Pic("🌳", 690, 90, 1000),
            Oval(-120, Ground + 15, 1150, 170, "#FF8A7A", "#E8604F").Edged(16, Color.White));

    public Node V4()
    {
        (string Name, Sprite Picture, float X, float Y, float Size)[] things =
        [
            ("sandwich", PictureOf("sandwich"), -420, -175, 200),
            ("lemonade", PictureOf("lemonade"), -170, -95, 210),
            ("biscuit", PictureOf("biscuit"), 70, -215, 180),
            ("peanuts", PictureOf("peanuts"), 290, -95, 190),
            ("basket", "🧺", 560, -170, 270),
            ("ant", "🐜", 800, -240, 160),
            ("bird", "🐦", 620, 270, 160),
        ];
        var part = new CardQuizPart();
        var rabbit = Friend("rabbit", -760, Pose.SitOnTheGround).Feels(Feeling.Friendly);
        var scene = part.Around(
            [
                Oval(60, -190, 1350, 330, "#FF8A7A", "#E8604F").Edged(22, Color.White),
                rabbit,
                Pic("🌳", 690, 150, 620),
            ],
            things,
            [
                Ask("Rabbit is thirsty. Find the lemonade.", "lemonade"),
                Ask("Who wants to eat our picnic? It's very small.", "ant"),
                Ask("Jun wants bread and cheese. Find it!", "sandwich"),
                Ask("The squirrel likes them. Find the peanuts.", "peanuts"),
                Ask("It's round and sweet. Find it.", "biscuit"),
                Ask("We carry our picnic in it. What is it?", "basket"),
            ]);
        // Whoever wants it comes and has it.
        Found(0, "jun", "Bread and cheese! Thank you.", Friend("jun", -420, Pose.Eat, .8f, -300, "🥪").Feels(Feeling.Yummy));
        Found(1, "rabbit", "Mmm, it's cold!").WhenRight(rabbit, Friend("rabbit", -760, Pose.Drink, holds: "lemonade"));
        Found(2, "mouse", "Crunch, crunch!", Friend("mouse", 70, Pose.Eat, .9f, -320, "🍪").Feels(Feeling.Yummy));
        Found(3, "mouse", "Crack! I can open them.", Pic("🐿️", 330, -60, 260), Pic("🥜", 210, -110, 120));
        Found(4, "rabbit", "Oof! And it's very heavy.", Pic("🧺", 560, -170, 270).Bobs(0, 70, .1f).Bobs(0, 50, .6f));
        Found(5, "mouse", "I'm small, but I'm strong!",
            Pic("🐜", 800, -240, 160).Moves(420, -240, .1f, 2),
            Pic("🧁", 800, -150, 110).Moves(420, -150, .1f, 2));
        return On(Place.Meadow, scene);

        Node Found(int thing, string who, string says, params IEnumerable<Node> happens)
        {
            (part.cards[thing]._rightdescription, part.cards[thing]._rightaudio) = (says, Spoken(says, who));
            return part.cardTransList[thing].Acts(happens);
        }
    }

    // Everybody is hungry for something else, and Mei for all of it.
    public Node V5() => Wanted.Words(Place.Forest, [HighGround.Grass(-70)],
        [
            Wanted.By(0, "sandwich", "jun", .85f, Feeling.Hungry, "🥪", Pose.Eat, "🥪", Pic("🧀", -760, 340, 120).Bobs(0, 40, .2f)),
            Wanted.By(1, "peanuts", "owl", .8f, Feeling.Hungry, "🥜", Pose.Eat, "🥜", Pic("🐿️", -250, 340, 170).Comes(.4f)),
            Wanted.By(2, "lemonade", "panda", .74f,
                Feeling.Tired, "lemonade", Pose.Drink, "lemonade",
                Pic("🐝", 140, 380, 90).Moves(60, 330, .1f, .8f)),
            Wanted.By(3, "biscuit", "mouse", 1, Feeling.Hungry, "🍪", Pose.Eat, "🍪", Pic("biscuit crumbs", 380, -190, 170).Comes(.6f)),
            Wanted.By(4, "picnic", "mei", .85f,
                Feeling.Bored, "picnic", Pose.Cheer, null,
                Pic("picnic", 760, -170, 290),
                Pic("❤️", 760, 350, 120).Comes(.3f)),
        ],
        ("lemonade", "Panda is very thirsty.", "Mmm, it's cold! And it's sour."),
        ("sandwich", "Jun wants bread and cheese.", "Mmm! But where is the cheese?"),
        ("biscuit", "Mouse wants something round and sweet.", "Crunch, crunch! Hello, crumbs."),
        ("peanuts", "Owl can open hard shells.", "Crack! Squirrel wants some, too."),
        ("picnic", "And what does Mei want? Everything!", "Let's eat under the trees!"));

    public Node V6() => Song("mei", "picnic",
        ("Let's have a picnic under the tree!",
            Page(Place.Hills, Pic("🌳", 330, 70, 820), Friend("mei", -430, Pose.Cheer), Figure("🧺", 240, -210, 300))),
        ("Sandwiches for you, and biscuits for me!",
            Page(Place.Park,
                Friend("mei", -560, Pose.Cheer),
                Friend("panda", 560, Pose.Cheer),
                Figure("🥪", -140, 60, 330),
                Figure("🍪", 200, 60, 300))),
        ("Peanuts, peanuts, one, two, three!",
            Page(Place.Meadow, [Friend("mei", -560, Pose.Cheer), .. SideBySide(3, 380).Select(x => Figure("🥜", 330 + x, 40, 310))])),
        ("And lemonade for the thirsty bee!",
            Page(Place.Garden, Friend("mei", -560, Pose.Cheer), Figure("lemonade", 120, -60, 420), Figure("🐝", 480, 200, 260))));

    public Node V7()
    {
        (string Name, Sprite Picture, string Line, string Reply, string Who, string More)[] things =
        [
            ("sandwich", PictureOf("sandwich"), "Do we have sandwiches?", "Yes, we do. Put them in!", "mouse", "Is there cheese in them?"),
            ("lemonade", PictureOf("lemonade"), "Do we have lemonade?", "Yes, we do. It's nice and cold.", "", ""),
            ("biscuit", PictureOf("biscuit"), "Do we have biscuits?", "Yes, here they are.", "mouse", "One for the basket, and one for me!"),
            ("peanuts", PictureOf("peanuts"), "Do we have peanuts?", "Yes, we do. Listen, they rattle!", "", ""),
            ("ball", "⚽", "We want to play. What do we need?", "A ball! Good idea.", "mouse", "Can I sit on it?"),
            ("ant", "🐜", "Who wants to come with us, too?", "An ant? No, no, no! Not in the basket!", "mouse", "Too late. It's in the basket."),
        ];
        var part = new C5_L15_V7
        {
            hasAnimationAfterRightAnswer = true,
            introContent = "Let's pack the basket for our picnic!",
            introClip = Spoken("Let's pack the basket for our picnic!"),
        };
        Vector2 basket = new(195, -180);
        Node[] lying = [.. things.Select((t, i) =>
        {
            var x = 195 + (i - 2.5f) * 235;
            // It jumps into the basket, behind its edge.
            return Group(t.Name, x, 185, 210, 210, new Shape { Color = Color.Clear }, RightMark(210, 210), Pic(t.Picture, 0, 0, 200), WrongSign(130), new Animator
            {
                Enabled = false,
                Motions = [new() { Name = "jump", Length = 1, Tracks =
                [
                    Track.Of(t.Picture.Name, Moves.X, (0, 0), (.8f, basket.X - x + (i - 2.5f) * 32)),
                    Track.Of(t.Picture.Name, Moves.Y, (0, 0), (.4f, 120), (.9f, basket.Y - 100 + i % 2 * 25)),
                    Track.Of(t.Picture.Name, Moves.Scale, (0, 1), (.9f, .62f)),
                ] }],
            });
        })];
        var scene = LookFirst.ThenTap(part, Place.Kitchen, [],
        [
            Table(195, Ground + 60, 1460, 370, "#8FC7E8"),
            Host(),
            Friend("mouse", 720, Pose.Wave),
        ], lying,
            [.. things.Select(t =>
            {
                var question = Ask(t.Line, t.Name).Reply(t.Reply, "jun");
                if (t.More != "") (question._wrongDescription, question._wrongAudio) = (t.More, Spoken(t.More, t.Who));
                return question;
            })]);
        part.quizPanel!.Add(Pic("🧺", basket.X, basket.Y, 340));
        return scene;
    }

    // The ants carry everything home to their queen.
    public Node V8()
    {
        // Down here they go to the right, and up there back to the left.
        static Node Row(float x, float y)
        {
            var ants = Group("ants", x, y, 0, 0, Pic("🐜", -48, 0, 92), Pic("🐜", 48, 0, 92));
            if (y < -200) ants.Scale = new(-1, 1);
            return ants;
        }

        static Node Carried(string name, Sprite food, float x, float y, float size = 160)
        {
            var up = 20 + size / 2;
            return Playing(name, x, y + up / 2, 200, 230,
                AsOne(Pic(food, x, y + up, size), Row(x, y)),
                Row(x, y).Moves(x + (y < -200 ? 330 : -330), y, .2f, 1).Leaves(1.2f),
                Pic(food, x, y + up, size).Bobs(0, 130, .1f, .3f).Moves(x, y + up - 50, .8f, .2f).Sounds("fx:bounce", .9f));
        }

        return Closing(new CardQuizPart().LooksFor(Place.Hills,
            [
                HighGround.Grass(30),
                Stroke("M -330 260 H 700 Q 890 250 880 120 Q 860 -20 660 -20 H 230", 90, "#E9C98A"),
                Oval(130, 40, 330, 130, "#B9855C", "#7A5238"),
                Oval(130, 90, 220, 130, "#B9855C", "#8F6240"),
                Oval(130, 40, 80, 60, "#3A2418"),
                Host(),
            ],
            [
                Playing("tree", -250, 190, 330, 400, Pic("🌳", -250, 190, 400),
                    Pic("🌳", -250, 190, 400).Wobbles(4, .1f),
                    Pic("🍎", -310, 220, 80).Moves(-310, 0, .2f, .4f),
                    Pic("🍎", -190, 240, 80).Moves(-190, 0, .5f, .4f)),
                Playing("queen", 130, 210, 200, 170, AsOne(Pic("🐜", 130, 195, 150), Pic("👑", 100, 275, 80)),
                    AsOne(Pic("🐜", 130, 195, 150), Pic("👑", 100, 275, 80)).Bobs(Vector2.Zero, 0, 60, .1f),
                    Pic("❤️", 220, 300, 80).Comes(.2f)),
                Carried("cake", "🧁", 430, 30),
                Carried("juice", "🧃", 670, 30),
                Carried("lemonade", PictureOf("lemonade"), 840, -150),
                Carried("peanuts", PictureOf("peanuts"), 580, -290),
                Carried("biscuit", PictureOf("biscuit"), 350, -290),
                Carried("sandwich", PictureOf("sandwich"), 110, -290),
                Playing("picnic", -220, -220, 330, 260, Pic("picnic", -220, -220, 310),
                    Friend("mei", -300, Pose.Cheer, .55f, -200),
                    Friend("jun", -140, Pose.Cheer, .55f, -200),
                    Pic("picnic", -220, -240, 310)),
            ],
            ("Two slices of bread hug some cheese.", "sandwich"),
            ("It's made of lemons, and it's cold.", "lemonade"),
            ("Crack! Open the shells and eat them.", "peanuts"),
            ("Who wears a crown and has six legs?", "queen"),
            ("It's round, and it has dark dots.", "biscuit"),
            ("Let's sit under it. Oh! Two apples!", "tree"),
            ("Do we have juice? It's in a little box.", "juice"),
            ("Stop, ants! Who wants to eat the pink cake?", "cake"),
            ("Let's eat outside, on our red blanket!", "picnic"),
            ("Two little nuts sleep in one shell.", "peanuts")), Grows.Tree)
            .Ends("bear", "Come, ants! Let's have a picnic together.");
    }
}
