using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody wants to play another game, so they play them all at once.</summary>
public sealed class C5_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's play badminton!", "🏸");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Hills,
        Place.Playground,
        Place.Garden,
        Place.Meadow,
        Place.Beach,
        Place.SchoolYard,
        Place.Park,
    ];

    public override string[] Hosts => ["jun", "rabbit", "grandpa", "mei"];

    public override Word[] Words =>
    [
        new("basketball", "playing basketball", "Bear throws the basketball.", "What does Bear throw?"),
        new("table tennis", "playing table tennis", "Mouse plays table tennis on a small table.", "What does Mouse play on a table?"),
        new("badminton", "playing badminton", "The badminton ball has feathers.", "Which game has a ball with feathers?"),
        new("volleyball", "playing volleyball", "Panda hits the volleyball with his hands.", "What does Panda hit with his hands?"),
        new("skating", "playing skating", "Mei goes skating on the ice.", "What does Mei do on the ice?"),
        new("goal", "playing goal", "Fox stands in the goal.", "Where does Fox stand?"),
    ];

    public override Phrase[] Phrases => ["Let's play badminton!", ("She has the ball.", "🏀")];

    public override Phrase[] Tale => ["Every friend wants to play a different game.", "So they play them all at once, and the ball lands in Grandpa's soup."];

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var sport in (string[])["basketball", "table tennis", "badminton", "volleyball", "skating", "goal"])
            Sprite.Paint($"playing {sport}", () => [Plays(sport)]);
        Sprite.Paint("shuttlecock", 512, canvas =>
        {
            canvas.RotateDegrees(28, 256, 256);
            for (var i = -2; i <= 2; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 13, 256, 420);
                Drawn.Fill(canvas, "M 246 400 L 216 90 Q 256 20 296 90 L 266 400 Z", "#FFFFFF", "#CBD9EA");
                Drawn.Line(canvas, "M 256 390 V 90", "#AFC2D8", 6);
                canvas.Restore();
            }
            Drawn.Line(canvas, "M 186 250 Q 256 230 326 250", "#7FA6D0", 9);
            Drawn.Fill(canvas, "M 204 390 H 308 Q 312 490 256 492 Q 200 490 204 390 Z", "#FF7A6B", "#D9423F");
        });
    }

    /// <summary>Somebody plays, in a place of 600 by 600: for cards, and large on the stage.</summary>
    static Node Plays(string sport) => Group(sport, 0, 0, 0, 0, sport switch
    {
        "basketball" =>
        [
            Friend("bear", 60, Pose.Throw, .92f, -290, "🏀"),
        ],
        "table tennis" =>
        [
            Friend("mouse", 120, Pose.Stand, 1.45f, -290),
            Table(-90, -295, 400, 170, "#57C568"),
            Flat("net", -90, -100, 14, 70, Color.White, 6),
            Pic("🏓", -40, 20, 200),
            Oval(-230, 60, 76, 76, Color.White, "#C9D6E6"),
        ],
        "badminton" =>
        [
            Friend("rabbit", 90, Pose.Jump, .95f, -270),
            Pic("🏸", -160, 120, 320),
        ],
        "volleyball" =>
        [
            Net(-185),
            Friend("panda", 90, Pose.Cheer, .86f, -290),
            Pic("🏐", -185, 205, 170),
        ],
        "goal" =>
        [
            Pic("🥅", 0, -10, 600),
            Friend("fox", 0, Pose.Catch, .72f, -270),
        ],
        _ => [Friend("mei", 20, Pose.Skate, .98f, -280)],
    });

    static Node Net(float x) => Group("net", x, 0, 0, 0,
        Flat("post", 0, -90, 20, 400, "#8A5A3C", 8),
        Cord(Color.White, 9, new(0, 95), new(-100, 75)),
        Cord(Color.White, 9, new(0, 45), new(-100, 25)),
        Cord(Color.White, 9, new(0, -5), new(-100, -25)),
        Cord(Color.White, 9, new(-50, 90), new(-50, -15)),
        Cord(Color.White, 9, new(-100, 75), new(-100, -25)));

    static Node Soup(float x) => Group("soup",
        x, 0, 0, 0,
        Friend("grandpa", 0, Pose.Sit, y: Ground + 70),
        Table(60, Ground, 600, 200, "#FF9F7A"),
        Figure("🍲", 130, -65, 190));

    public Node V1() => Story(
        ([("bear", "Let's play basketball!"), ("rabbit", "No, let's play badminton!")],
            Page(Place.Park, Friend("bear", -1150, holds: "🏀").Walks(-430), Friend("rabbit", 1150, holds: "🏸").Walks(330, 1.6f))),
        ([("panda", "Let's play volleyball!"), ("mouse", "I want to play table tennis.")],
            Page(Place.Park,
                Friend("bear", -700, holds: "🏀"),
                Friend("rabbit", 700, holds: "🏸"),
                Friend("panda", -1250, holds: "🏐").Walks(-240),
                Friend("mouse", 1250, holds: "🏓").Walks(270, 1.6f))),
        ([("jun", "Then let's play everything! One, two, three, go!")],
            Page(Place.Park,
                Friend("bear", -720, Pose.Hold).Does(Pose.Throw, 2.2f),
                Friend("rabbit", 720, Pose.Hold, holds: "🏸").Does(Pose.Jump, 2.4f),
                Friend("panda", -360).Does(Pose.Cheer, 2.2f),
                Friend("mouse", 380, Pose.Hold, holds: "🏓").Does(Pose.Jump, 2.8f),
                Friend("jun", 0, Pose.Cheer),
                Big("🏀", -720, 345, 150).Moves(0, 400, 2.4f, .7f).Moves(720, 250, 3.2f, .7f),
                Big("🏐", -360, 345, 150).Moves(-700, 380, 2.4f, .7f))),
        ([("bear", "Who has the ball?"), ("panda", "Rabbit has the ball. No, Mouse has the ball!")],
            Page(Place.Park,
                Friend("bear", -680, Pose.Think),
                Friend("panda", -300, Pose.Point),
                Friend("rabbit", 330, Pose.Cheer),
                Friend("mouse", 720, Pose.Cheer),
                Figure("🏐", 330, 260, 170).Moves(540, 380, 1.6f, .6f).Moves(720, 130, 2.3f, .6f))),
        ([("grandpa", "Mmm, my soup is ready."), ("mouse", "Look out, Grandpa!")],
            Page(Place.Garden,
                Soup(200),
                Friend("mouse", -700, Pose.Cheer),
                Figure("🏐", -680, 120, 150).Moves(-150, 400, 2.6f, .7f).Moves(330, -20, 3.3f, .6f),
                Big("💦", 330, 60, 260).Comes(3.9f).Sounds("fx:splash", 3.9f))),
        ([("grandpa", "Oh! There is a ball in my soup!"), ("jun", "Goal! One point for Mouse!")],
            Page(Place.Garden,
                Soup(330),
                Pic("🥄", 560, 0, 170).Moves(620, 110, .8f, .8f),
                Pic("🏐", 460, -5, 140).Moves(565, 210, .8f, .8f),
                Friend("jun", -560, Pose.Cheer),
                Friend("mouse", -220, Pose.Mouth).Does(Pose.Bow, 3))));

    /// <summary>A basket on its post. The ring is so high above the ground.</summary>
    static Node Hoop(float x, float ring, float size = 1, float foot = Ground) => Group("hoop", x, ring, 0, 0,
        Box(118 * size, (foot - ring) / 2 + 50 * size, 26 * size, ring - foot + 100 * size, 10, "#8D97AB", "#6A748A"),
        Box(94 * size, 60 * size, 30 * size, 200 * size, 10, "#FFFFFF", "#D5E1F0"),
        Box(94 * size, 60 * size, 30 * size, 70 * size, 0, "#FF8A3D"),
        Stroke("M -70 0 L -46 96 L 46 96 L 70 0 M -36 0 L -20 96 M 36 0 L 20 96 M -58 46 H 58", 7, Color.White).Sized(size),
        Oval(0, 0, 160 * size, 34 * size, Color.Clear).Edged(12 * size, "#FF6B4A"));

    /// <summary>A net between two courts. It goes a little way into the picture.</summary>
    static Node Mesh(float x, float y, float height)
    {
        const float near = -65, far = 65, up = 42;
        float Y(float at, float share) => -height * share - up * (at - near) / (far - near);
        string Line(float x1, float share1, float x2, float share2) => $"M {Point(x1, Y(x1, share1))} L {Point(x2, Y(x2, share2))} ";
        return Group("net", x, y, 0, 0,
            Flat("far post", far, height / 2 + up, 16, height, "#8A5A3C", 8),
            Stroke(string.Concat(
            [
                .. new[] { .56f, .68f, .8f }.Select(share => Line(near, share, far, share)),
                .. Enumerable.Range(1, 5).Select(i => near + i * (far - near) / 6).Select(at => Line(at, .5f, at, .95f)),
            ]), 6, Color.White),
            Stroke(Line(near, .95f, far, .95f), 18, "#FF8A3D"),
            Stroke(Line(near, .48f, far, .48f), 10, Color.White),
            Flat("near post", near, height / 2, 20, height, "#A9704A", 8));
    }

    /// <summary>A ball goes through the ring, and lies on the ground then.</summary>
    static Node ThroughTheRing(Node ball, Vector2 ring, float at = .1f) => ball
        .Moves((ball.Position.X + ring.X) / 2, ring.Y + 130, at, .45f)
        .Moves(ring.X, ring.Y + 60, at + .45f, .35f)
        .Moves(ring.X, ring.Y - 110, at + .8f, .3f)
        .Moves(ring.X - 20, Ground + 50, at + 1.1f, .3f)
        .Sounds("fx:bounce", at + 1.4f);

    static Node PingPong(float x, float y, float wide) => Enumerable.Range(0, 8).Aggregate(
        Oval(x - wide, y, 46, 46, Color.White, "#C9D6E6"),
        (ball, i) => ball.Moves(x, y + 70, i * .6f, .3f).Moves(i % 2 == 0 ? x + wide : x - wide, y, i * .6f + .3f, .3f));

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Hills,
            Friend("bear", -110, Pose.Throw, .8f),
            Hoop(250, 60, .9f),
            ThroughTheRing(Pic("🏀", -180, 70, 110), new(250, 60), .2f)),
        Page(Place.Hills,
            Friend("mouse", -150, Pose.Hold, 1.1f, holds: "🏓"),
            Friend("duck", 330, Pose.Hold, .75f, holds: "🏓"),
            Table(95, Ground, 300, 150, "#57C568"),
            Flat("net", 95, -170, 12, 60, Color.White, 6),
            PingPong(95, -130, 110)),
        Page(Place.Hills,
            Big("🐓", -110, -170, 340).Turns(-8, 1, .3f),
            Big("shuttlecock", 210, -80, 430)),
        Page(Place.Hills,
            Friend("panda", -90, Pose.Cheer, .8f),
            Mesh(160, Ground, 400),
            Pic("🏐", -90, 700, 130).Moves(-100, 110, .2f, .6f).Moves(160, 120, .8f, .4f).Moves(300, -20, 1.2f, .4f),
            Friend("pip", 320, Pose.Cheer, .5f)),
        Page(Place.Snow,
            Oval(60, -290, 860, 170, "#FFFFFF", "#BBD6EE"),
            Oval(60, -290, 810, 140, "#D8F5FF", "#8FD3F5"),
            Friend("mei", -420, Pose.Skate, .8f, -300).Moves(100, -300, .3f, 1.5f)),
        Page(Place.Hills,
            Pic("🥅", 70, -120, 500),
            Friend("fox", 70, Pose.Catch, .62f, Ground + 20),
            Pic("⚽", -420, -250, 110).Moves(70, 75, .5f, .8f)));

    public Node V3()
    {
        Sprite[] sports = [.. Words.Select(w => w.Picture)];
        var part = new C5_L04_V3 { needRepeatQuizQuestion = true }.Then("Which sport is it? Look at the bright pictures.");
        (string Line, int Answer, int[] Lit)[] asked =
        [
            ("They have a table and a small ball.", 1, [1, 3, 4]),
            ("She has special shoes, and she is on the ice.", 4, [0, 2, 4]),
            ("The ball is big and orange.", 0, [0, 3]),
            ("The ball is white, and they play with their hands.", 3, [1, 3, 5]), ("The little ball has feathers.", 2, [1, 2, 3]),
        ];
        part.highlightIdxList = [.. asked.SelectMany((q, n) => q.Lit.Select(i => $"{Words.Length + n},{i}"))];
        string[] who = ["bear", "mouse", "rabbit", "panda", "mei", "fox"];
        string[] lines =
        [
            "Let's play basketball! Bear has the ball.",
            "Let's play table tennis! Mouse has a small ball.",
            "Let's play badminton! Rabbit hits the ball with feathers.",
            "Let's play volleyball! Panda has a white ball.",
            "Let's go skating! Mei has special shoes.",
            "Goal! Fox has the ball.",
        ];
        var scene = LookFirst.ThenTap(part, Place.Playground, Staging.Balloons,
            [.. who.Select((w, i) => (w, lines[i], Page(i == 4 ? Place.Snow : Place.Playground, Large(Words[i].Text))))],
            [.. Words.Select(w => (w.Text, w.Picture))],
            [.. asked.Select(q => Ask(q.Line, Words[q.Answer].Text).Reply($"Yes! {lines[q.Answer]}"))]);
        foreach (var card in part.btnsList) card.Add(
            Later(Group("hi", 0, 12,
                card.Width + 70, card.Width + 70,
                new Shape { Color = "#FFF3A0", Oval = true, Border = 12, BorderColor = Color.Orange, Touchable = false },
                new PopUp())),
            0);
        return scene;

        static Node Large(string sport)
        {
            var player = Plays(sport).At(0, -5);
            player.Zoom = 1.2f;
            return player;
        }
    }

    public Node V4() => Dialogue(
        ("mouse jumps 🏓", "Bear, do you like table tennis?"),
        ("bear hungry kneels at 470", "I like the table. Is there a cake on it?"),
        ("mouse points", "No, there isn't. There is a little white ball.", "⚪ at -120 -92 size .2, bear stands at 580"),
        ("bear eats ⚪", "Oh! Is it an egg? Mmm …", "⚪ at 500 60 size .2 goes, mouse surprised"),
        ("mouse angry", "It isn't an egg! Where is my ball now?", "bear chews"),
        ("bear sick", "In my mouth. It isn't a good egg.", "⚪ comes at -190 -92, mouse surprised jumps"))
        .Behind(
            Table(0, Ground, 700, 230, "#57C568"),
            Flat("net", 0, -85, 16, 80, Color.White, 6));

    // Whatever is found is played at once.
    public Node V5()
    {
        Vector2 ring = new(770, 215);
        Node Thrown(float x, float y) => Spot("basketball",
            x, y, 190, 190,
            Pic("🏀", x, y, 170),
            ThroughTheRing(Pic("🏀", x, y, 130), ring).Leaves(2.2f));
        Node Served(float x, float y, float toX, float toY) => Spot("volleyball",
            x, y, 190, 190,
            Pic("🏐", x, y, 170),
            Pic("🏐", x, y, 170).Moves(-40, 330, .1f, .5f).Moves(toX, toY, .6f, .5f).Sounds("fx:bounce", 1.1f));
        Node Played(float x, float y, string who) => Spot("badminton",
            x, y, 220, 220,
            Pic("🏸", x, y, 200),
            Friend(who, x, Pose.Jump, .5f, y - 110, "🏸"),
            Pic("shuttlecock", x, y + 210, 90).Turned(150).Bobs(0, 150, .1f, .5f).Bobs(0, 150, 1.1f, .5f));
        Node Slides(float x, float y, string who) => Spot("skating",
            x, y, 190, 170,
            Pic("⛸️", x, y, 170),
            Friend(who, x, Pose.Skate, .5f, y - 80).Moves(1250, y - 110, .7f, 1.3f).Sounds("fx:whoosh", .7f));
        Node[] things =
        [
            Played(-800, 10, "rabbit"), Played(-330, -20, "duck"),
            Served(-560, -60, 110, -70), Served(-790, -240, 425, -45), Served(260, 20, -200, -240),
            Thrown(-560, -270), Thrown(30, -100), Thrown(510, 30),
            Slides(160, -275, "mouse"), Slides(430, -240, "panda"), Slides(700, -275, "pip"),
        ];
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Let's play basketball! Find all the basketballs.", "basketball"),
                Ask("Over the net! Find all the volleyballs.", "volleyball"),
                Ask("Let's play badminton! Find everything we need.", "badminton"),
                Ask("Let's go skating! Find all the skates.", "skating"),
            ],
        };
        return On(Place.Meadow, Scene(part,
        [
            new Backdrop(Place.Meadow) { IsCalm = true },
            HighGround.Grass(120),
            Oval(440, -290, 1050, 270, "#FFFFFF", "#C9DDF0"),
            Oval(440, -290, 1000, 236, "#DDF6FF", "#93D4F5"),
            Hoop(ring.X, ring.Y, 1.2f),
            Mesh(-40, -90, 370),
            .. things,
        ]));
    }

    // Five games that can't begin yet. A word is enough.
    public Node V6()
    {
        const float sand = -205;
        static Node Waits(string who, float x, float size) => Friend(who, x, Pose.Stand, size, sand).Feels(Feeling.Bored);
        static Node Plays(string who, float x, float size, Pose pose, Sprite? holds = null) => Friend(who, x, pose, size, sand, holds).Feels(Feeling.Happy);
        static Node Game(string name, float x, Node waits, params Node[] played) => Wanted.For(name, x, 40, 360, 520, waits, played);
        return Wanted.Words(Place.Beach,
            [
                HighGround.Sand(-70),
                Hoop(-690, 230, foot: sand - 20),
                Table(-270, sand - 25, 230, 140, "#57C568"),
                Pic("🌴", 150, 60, 560),
                Mesh(490, sand - 10, 390),
                Oval(770, sand - 5, 350, 90, "#DDF6FF", "#93D4F5").Edged(8, Color.White),
            ],
            [
                Game("basketball", -790, Waits("bear", -835, .62f),
                    Plays("bear", -835, .62f, Pose.Cheer),
                    Pic("🏀", -835, 210, 95)
                        .Moves(-770, 390, .1f, .4f)
                        .Moves(-690, 290, .5f, .3f)
                        .Moves(-690, 100, .8f, .3f)
                        .Moves(-715, sand + 30, 1.1f, .3f)),
                Game("table tennis", -360, Waits("mouse", -450, 1),
                    Plays("mouse", -450, 1, Pose.Hold, "🏓"),
                    Pic("🦀", -130, sand + 80, 150).Comes(.2f),
                    PingPong(-270, -65, 85)),
                Game("badminton", 30, Waits("rabbit", 10, .7f),
                    Plays("rabbit", 10, .7f, Pose.Jump, "🏸"),
                    Pic("shuttlecock", 10, 290, 85).Turned(150).Moves(120, 440, .2f, .5f).Moves(150, 245, .7f, .3f)),
                Game("volleyball", 420, Waits("panda", 375, .64f),
                    Plays("panda", 375, .64f, Pose.Cheer),
                    Pic("🏐", 375, 200, 100).Moves(480, 330, .1f, .4f).Moves(590, 210, .5f, .3f).Moves(480, 330, .9f, .3f).Moves(375, 200, 1.2f, .3f)),
                Game("skating", 780, Waits("mei", 770, .7f),
                    Plays("mei", 770, .7f, Pose.Skate).Moves(700, sand, .1f, .6f).Moves(830, sand, .7f, 1).Moves(770, sand, 1.7f, .6f)),
            ],
            ("volleyball", "Panda is at the net.", "Over the net, Panda!"),
            ("table tennis", "Mouse has a small table.", "Ping, pong! Quick, Mouse!"),
            ("skating", "Mei is on the ice.", "Whee! Mei can't stop."),
            ("badminton", "Rabbit likes a ball with feathers.", "Oh! The ball is in the tree."),
            ("basketball", "Bear can reach the hoop.", "Up and through the hoop!"));
    }

    // In the end they all play on one court.
    public Node V7()
    {
        var said = Words.Retold(
            "The basketball flies through the hoop.",
            "Table tennis is fast. Ping, pong, ouch!",
            "Rabbit loves badminton. She has the ball.",
            "Volleyball needs a net and lots of hands.",
            "Skating is easy, but stopping isn't.",
            "The ball is in the goal. Hooray!");
        Node[] come =
        [
            Group("basketball", 700, -150, 260, 330,
                Friend("bear", 0, Pose.Throw, .5f, -180),
                ThroughTheRing(Pic("🏀", -60, 110, 80), new(115, 90)).Moves(150, -150, 1.2f, .3f)),
            Group("table tennis", -430, -210, 320, 260,
                Friend("mouse", -110, Pose.Hold, .62f, -120, "🏓"),
                Friend("duck", 130, Pose.Hold, .42f, -120, "🏓"),
                Table(10, -125, 170, 100, "#57C568"),
                PingPong(10, 30, 60)),
            Group("badminton", -130, -150, 200, 330,
                Friend("rabbit", 0, Pose.Jump, .5f, -130, "🏸"),
                Pic("shuttlecock", 20, 200, 80).Turned(150).Bobs(0, 60, .2f, .5f).Bobs(0, 60, 1.3f, .5f)),
            Group("volleyball", 330, -150, 330, 330,
                Friend("panda", -100, Pose.Cheer, .45f, -170),
                Friend("pip", 105, Pose.Cheer, .45f, -170),
                Pic("🏐", -100, 130, 80).Moves(0, 200, .2f, .5f).Moves(105, 120, .7f, .4f).Moves(0, 200, 1.5f, .5f).Moves(-100, 130, 2, .4f)),
            Friend("mei", 20, Pose.Skate, .5f, -325).Moves(560, -325, .3f, 1.4f).Moves(20, -325, 2.2f, 1.4f),
            Group("goal", 85, -130, 220, 220,
                Pic("🥅", 0, 0, 230),
                Pic("⚽", -330, 30, 70).Moves(20, -40, .3f, .6f)),
        ];
        return ReadTheCard([.. new[] { 1, 2, 3, 5, 0, 4 }.Select(i => (said[i], come[i]))],
            Box(240, -290, 1460, 470, 70, "#F0A070", "#D97B4C").Edged(10, Color.White),
            Oval(290, -345, 900, 90, "#DDF6FF", "#93D4F5"),
            Mesh(330, -320, 250),
            Hoop(815, -60, .8f));
    }

    // Today the animals play, each in its own way.
    public Node V8()
    {
        static Node Ball(Sprite ball, float x, float y, float size = 110) => Pic(ball, x, y, size);
        return Closing(new CardQuizPart().LooksFor(Place.Park,
            [
                HighGround.Grass(40, 300),
                Oval(560, -300, 620, 150, "#DDF6FF", "#93D4F5").Edged(12, Color.White),
                Pic("🌳", -290, 120, 460),
                Hoop(745, 190),
                Mesh(60, -70, 300),
                Table(-250, -330, 330, 190, "#57C568"),
                Flat("net", -250, -120, 12, 60, Color.White, 6),
                Host(),
            ],
            [
                Playing("basketball", 745, 110, 300, 380, Ball("🏀", 625, -70).Sized(1.6f),
                    Pic("🦒", 560, 60, 400),
                    ThroughTheRing(Ball("🏀", 520, 250), new(745, 190))),
                Playing("volleyball", 60, 110, 260, 340, Ball("🏐", 145, -20).Sized(1.6f),
                    Pic("🦭", -60, 0, 230),
                    Pic("🐬", 190, 20, 230),
                    Ball("🏐", -100, 130).Moves(60, 290, .1f, .5f).Moves(180, 150, .6f, .5f).Moves(60, 290, 1.2f, .5f).Moves(-100, 130, 1.7f, .5f)),
                Playing("table tennis", -250, -180, 340, 250, Pic("🏓", -290, -50, 195),
                    Pic("octopus", -250, -20, 250),
                    Pic("🏓", -400, 10, 110).Wobbles(20, .2f),
                    Pic("🏓", -100, 10, 110).Wobbles(20, .5f),
                    PingPong(-250, -110, 120)),
                Playing("badminton", -280, 190, 230, 230, Pic("🏸", -280, 180, 220),
                    Pic("🐓", -280, 160, 260).Wobbles(12, .1f),
                    Pic("shuttlecock", -250, 320, 110).Turned(150).Bobs(0, 80, .2f, .4f).Bobs(0, 80, 1.1f, .4f)),
                Playing("goal", 370, -40, 290, 260, Pic("🥅", 370, -50, 300),
                    Pic("🥅", 370, -50, 300),
                    Pic("🐘", 370, -50, 230),
                    Ball("⚽", 60, -220).Moves(350, -110, .2f, .5f).Moves(180, -230, .8f, .5f)),
                Playing("skating", 560, -270, 420, 170, Pic("⛸️", 480, -240, 185),
                    Pic("🐧", 380, -215, 200).Moves(740, -215, .1f, .9f).Moves(380, -215, 1.3f, .9f)),
            ],
            ("Ping, pong! Who needs eight arms for this game?", "table tennis"),
            ("The hoop is very high. Who has a long neck?", "basketball"),
            ("The ball has feathers, and so does she!", "badminton"),
            ("The water is ice now. What can we do?", "skating"),
            ("Nothing gets past Elephant! Where does he stand?", "goal"),
            ("No hands? No problem! Over the net!", "volleyball"),
            ("It's big and orange, and it goes bounce.", "basketball"),
            ("The table is green, and the ball is tiny.", "table tennis"),
            ("My shoes can slide. Whee!", "skating"),
            ("The ball flies up to the net. It's white!", "volleyball")), Grows.Cake)
            .Ends("jun", "Who has the most points? Everybody!");
    }
}
