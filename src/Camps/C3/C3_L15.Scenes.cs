/*
 * Builds a lesson in eight exercises about a broken traffic light: a story, word practice, a
 * dialogue, things to find, three quizzes and a counting game. Each V method returns a finished
 * tree of nodes. Those with a part object fill its lists and then put the same nodes into the
 * scene, so the part works on what is on the screen. In the quizzes an answer is the index of the
 * thing to touch, written as text, so the order of each list matters. The word list, two picture
 * names and a few small drawing helpers are shared between the exercises.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The traffic light is broken, and Fox takes its place.</summary>
public sealed class C3_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stop! Go!", "🚦");

    /// <summary>
    /// Eight places and eight Hosts for V1 to V8, by position: the fifth is the Hills that V5 is
    /// set on, the eighth the SchoolYard of V8, where "zarir" is the host.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Street,
        Place.Street,
        Place.Park,
        Place.Street,
        Place.Hills,
        Place.Street,
        Place.Street,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["fox", "bear", "fox", "pip", "owl", "panda", "pip", "zarir"];

    /// <summary>
    /// Picture names. V3 writes "bike-helmet" out inside its stage directions, where a constant
    /// can't reach, so a new name has to be put in there as well.
    /// </summary>
    const string helmet = "bike-helmet", fast = "fast car";

    /// <summary>
    /// Word, picture, a line that tells and a riddle. The riddles leave out the word they ask for.
    /// V2 refers to these entries by the first text.
    /// </summary>
    static readonly Word[] words =
    [
        new("traffic light", "🚦", "Red, yellow, green! This is a traffic light.", "Three colours in one black box! What is it?"),
        new("stop", "🛑", "This red sign says: Stop!", "It's red, and cars can't go on."),
        new("wait", "✋", "Wait! Here comes a bus.", "Five fingers! What do they say?"),
        new("helmet", helmet, "This is my helmet. It's for my head.", "Don't ride your bike without it!"),
        new("fast", fast, "This car is very fast!", "Zoom! Where is it now?"),
    ];

    /// <summary>
    /// Leaves out TrafficLight's y. V5 and V8 need a height of their own for the lamp post and call
    /// TrafficLight directly.
    /// </summary>
    static Node Light(string lamp, float x, float height = 560) => TrafficLight(lamp, x, height: height);

    // On the box he is as high as a traffic light.
    static Node FoxIsTheLight(Sprite? holds = null, float x = 0) => Group("light", 0, 0, 0, 0,
        Pic("📦", x, -250, 260),
        Friend("fox", x, Pose.Cheer, 1, -160, holds));

    // A round sign is on it.
    static Node Pole(float x) => Scenic.Box(x, -25, 28, 640, 10, "#C3CCDB", "#8191AD");

    /// <summary>
    /// Cars that move in V1 are built with Figure and the same -250 and 300, so they roll on the
    /// line where these are parked.
    /// </summary>
    static Node Car(Sprite car, float x, float y = -250, float size = 300) => Figure(car, x, y, size);

    /// <summary>
    /// Each page starts where the one before ended. Fox climbs to (0, -160), just where
    /// FoxIsTheLight puts him, and the cars that stop at 420 and 760 are parked there on the next
    /// page. Moves takes its start and its length as the last two numbers: a climb from 2 lasting
    /// .5 is over at 2.5, when Fox begins to cheer. The frog's hops chain the same way, up from .4
    /// to .8 and down from .8 to 1.2.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Beep, beep! The traffic light is broken!"), ("bear bored", "Nobody can go! We wait, and wait, and wait.")],
            Page(Place.Street,
                Light("none", 0),
                Car("🚗", 420),
                Car("🚕", 760),
                Friend("pip", -640, Pose.Point),
                Friend("bear", -330, Pose.Stand, .95f).Does(Pose.SitOnTheGround, 4))),
        ([("fox happy", "I have an idea! I can be the traffic light!")],
            Page(Place.Street,
                Pic("📦", 0, -250, 260),
                Friend("fox", -900, Pose.PointUp).Walks(-250).Moves(0, -160, 2, .5f).Does(Pose.Cheer, 2.5f),
                Car("🚗", 480),
                Car("🚕", 800),
                Big("💡", 270, 400, 160).Comes(3))),
        ([("fox", "An apple! Red: stop!"), ("pip", "Stop, cars! Wait!")],
            Page(Place.Street,
                FoxIsTheLight("🍎"),
                Figure("🚗", 1250, -250, 300).Moves(420, -250, .3f, 1.4f),
                Figure("🚕", 1600, -250, 300).Moves(760, -250, .5f, 1.5f),
                Big("🛑", 250, 260, 220).Comes(1.4f),
                Friend("pip", -560, Pose.Wave))),
        ([("fox", "A banana! Yellow: wait!"), ("bear hungry", "I can wait. Mmm, a banana!")],
            Page(Place.Street,
                FoxIsTheLight("🍌"),
                Car("🚗", 420),
                Car("🚕", 760),
                Big("✋", 250, 260, 200).Comes(1.2f),
                Friend("bear", -560, Pose.Stand).Does(Pose.Point, 3))),
        ([("fox", "And a frog! Green: go!"), ("pip surprised", "Go, go, go! Not so fast!")],
            Page(Place.Street,
                FoxIsTheLight("🐸"),
                Figure("🚗", 420, -250, 300).Moves(-1300, -250, 1.6f, 2.2f),
                Figure("🚕", 760, -250, 300).Moves(-1300, -250, 2.2f, 2.4f),
                Figure(fast, 1250, -250, 330).Moves(-1300, -250, 3.6f, 1.2f).Sounds("fx:whoosh", 3.6f),
                Friend("pip", -560, Pose.Cheer))),
        ([("pip laughs", "Oh no! Your green light can jump!"), ("fox worried", "Come back, green light! Come back!")],
            Page(Place.Street,
                Pic("📦", -60, -250, 260),
                Figure("🐸", -60, 60, 170)
                    .Moves(200, 120, .4f, .4f).Moves(330, -280, .8f, .4f)
                    .Moves(520, -60, 1.5f, .4f).Moves(660, -280, 1.9f, .4f)
                    .Moves(900, -60, 2.6f, .4f).Moves(1200, -280, 3, .4f),
                Friend("fox", -60, Pose.Cheer, 1, -160).Moves(200, Ground, 2.2f, .5f).Does(Pose.Run, 2.8f).Walks(700, 2.8f),
                Friend("pip", -560, Pose.Point))),
        ([("👮🏻", "The traffic light is fixed. Thank you, Fox!"), ("fox yummy", "Now I can eat my red light. Yum!")],
            Page(Place.Street,
                Light("green", 60),
                Friend("👮🏻", -460, Pose.Wave),
                Friend("fox", 480, holds: "🍎").Does(Pose.Eat, 4),
                Friend("pip", 790, Pose.Clap, .9f))))
        .Speaks("👮🏻", with: "dad");

    /// <summary>
    /// One Told for each entry of words, under exactly the same text. Things change by handing over
    /// at one moment: the red light leaves at 1.2 as the yellow one appears on the same spot, and
    /// the flying helmet, off at .2 for .7, leaves at .9 just when Fox wears it. The fast car goes
    /// out on the left at 1.4, is brought back to the right in .1, and drives in again at 1.6.
    /// </summary>
    public Node V2() => StagedIn(Staging.Bus, () => Practise(words)).ToldOn(
        Told("traffic light",
            Light("red", 0, 640).Leaves(1.2f),
            Light("yellow", 0, 640).Appears(1.2f).Leaves(2),
            Light("green", 0, 640).Appears(2),
            Friend("bear", -560, Pose.Point).Does(Pose.Walk, 2.1f),
            Friend("fox", 560, Pose.Think).Does(Pose.Cheer, 2.1f)),
        Told("stop",
            Pole(0),
            Pic("🛑", 0, 110, 400),
            Pic("🚕", 1300, -190, 400).Moves(460, -190, .3f, 1).Sounds("fx:whoosh", .3f),
            Friend("bear", -560, Pose.Point)),
        Told("wait",
            Pic("🚌", 1400, -110, 560).Moves(-1400, -110, .8f, 2.6f).Sounds("fx:whoosh", .8f),
            Friend("bear", -560, Pose.Wave),
            Friend("fox", -250, Pose.Kick).AtIt().Feels(Feeling.Surprised)),
        Told("helmet",
            Friend("fox", 60, Pose.Head, .85f).Wears(helmet, .9f).Does(Pose.Cheer, 1),
            Pic(helmet, 500, -200, 260).Moves(70, 150, .2f, .7f).Leaves(.9f),
            Pic("🚲", -480, -160, 420)),
        Told("fast",
            Pic("🐌", -430, -240, 260).Moves(-480, -240, 0, 4),
            Pic(fast, 1300, -170, 440).Moves(-1400, -170, .4f, 1).Moves(1300, -170, 1.4f, .1f).Moves(60, -170, 1.6f, .6f).Sounds("fx:whoosh", .4f)));

    /// <summary>
    /// The word is both the key that ToldOn gets and the text on the sign. At 385 the sign keeps
    /// clear of the pictures: the big 🛑 reaches up to 110 + 200 = 310.
    /// </summary>
    static Node Told(string word, params IEnumerable<IPiece?> with) => Page(Place.Street, [.. with, Sign(word, 0, 385, 80)]);

    /// <summary>
    /// Things on the stage stay from row to row until they are moved or told that they go, so rows
    /// can't be reordered freely. The helmet comes in beside Snail at 640, is set at 185 175 in the
    /// next row, and drops to 185 80 when Fox sits down.
    /// </summary>
    public Node V3() => Dialogue(
        ("👮🏻 angry points", "Stop, Fox! Where is your helmet?", "fox surprised rideabike left at 130, 🍎 at -110 -320 size .4"),
        ("fox shy head at 230", "It's at home.", "🚲 at -60 -215 size 1.35, 🍎 at -260 -330 turns 200"),
        ("👮🏻 worried points", "You can't ride your bike without a helmet!", "fox sad"),
        ("snail comes at 690", "You can have my helmet, Fox!", "🍎 goes, bike-helmet at 640 -90 size .45, fox surprised right"),
        ("fox surprised right", "Snail! Are you so fast?", "bike-helmet at 185 175 turns 24"),
        ("snail at 650", "Yes, I am! Look! Zoom!", "💨 at 850 -260 size .8, fox right"),
        ("fox happy sitontheground", "Ha, ha! I can wait.", "💨 goes, bike-helmet at 185 80, 🌕 at 640 300 size .9, snail at 590"),
        ("👮🏻 happy sitontheground", "Good! Slow is nice, too.", "snail at 470, 💤 at 480 60 size .5, fox happy"))
        .Speaks("👮🏻", with: "dad").In(Mood.Evening);

    /// <summary>
    /// Two walks of six things each, first the street and then the park. Name, picture and line
    /// stay together in one tuple, so a thing is added or moved in one place.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, string Line)[] street =
        [
            ("light", "🚦", "Here is the traffic light. Red: stop! Green: go!"),
            ("sign", "🛑", "Look, a red sign! We stop here."),
            ("bus", "🚌", "The bus can wait for us."),
            ("car", fast, "Whoosh! Not so fast, car!"),
            ("bike", "🚲", "I can ride my bike."),
            ("helmet", helmet, "But first I need my helmet."),
        ];
        (string Name, Sprite Picture, string Line)[] park =
        [
            ("dog", "🐕", "The dog is fast. Run, dog, run!"),
            ("snail", "🐌", "The snail isn't fast. It has time."),
            ("ball", "⚽", "Stop the ball!"),
            ("duck", "🦆", "The duck can go, and it can swim."),
            ("scooter", "🛴", "I can ride my scooter here."),
            ("ice cream", "🍦", "Ice cream! I can't wait!"),
        ];
        // The number of street things, 6, is where the park begins in itemsList and also where the
        // "Green!" line stands among the lines, both counted from 0.
        var part = new C3_L15_V4 { intersectionNo = street.Length };
        // Fourteen lines for twelve things. Because of the line between the walks, a street thing
        // has the index of its line, but a park thing is one behind: the dog is item 6 and its
        // line is number 7.
        Tell(part,
        [
            .. street.Select(t => t.Line),
            "Green! Now we can go to the park.",
            .. park.Select(t => t.Line),
            "What a nice day! Go home now, and look left and right!",
        ]);
        // The things stand in a zigzag: x runs from -445 to 815 in steps of 252, and y is -115 for
        // even and -235 for odd indexes. With a width of 250, two units stay free between
        // neighbours. A seventh would be at 1067, beyond a road that ends at 980.
        static Node[] Things((string Name, Sprite Picture, string Line)[] things) => [.. things.Select((t, i) => Group(t.Name,
            -445 + i * 252, i % 2 == 0 ? -115 : -235, 250, 250,
            new Shape { Color = Color.Clear },
            RightMark(250, 250),
            Figure(t.Picture, 0, 0, 240)))];
        // Made once and used twice, in itemsList and on the pages. Calling Things again for the
        // pages would give the part nodes that nobody sees.
        var (first, second) = (Things(street), Things(park));
        part.itemsList = [.. first, .. second];
        // Both panels are in the scene from the start, but the park is wrapped in Later and stays
        // hidden until it is shown.
        return Scene(part,
            part.firstPanel = Page(Place.Street, [Friend("pip", -740, Pose.Point), .. first]),
            part.secondPanel = Later(Page(Place.Park, [Friend("pip", -740, Pose.Cheer), .. second])));
    }

    /// <summary>
    /// Answer is an index into the things built below, from 0 for the policeman to 5 for the bell.
    /// "Who is very fast?" has 4, the car. Each thing is the answer once.
    /// </summary>
    public Node V5()
    {
        (string Line, int Answer, string Why, string Hint)[] questions =
        [
            ("I want to ride my bike. What do I need?", 1, "Yes! The helmet is good for your head.", "No. It's for your head."),
            ("Can we go, or must we wait? What tells us?", 2, "Yes! Red says stop, and green says go.", "No. It's red, yellow and green."),
            ("Who is very fast?", 4, "Yes! Zoom! Wait, and let it go.", "No. It has four wheels."),
            ("Who can say Stop to all the cars?", 0, "Yes! Cars must stop when he says so.", "No. He has a blue hat."),
            ("Who isn't fast at all?", 3, "Yes! The snail is slow. It has time.", "No. It has its house on its back."),
            ("Ding, ding! What is it?", 5, "Yes! It's the bell. Here comes a bike!", "No. Listen: Ding, ding!"),
        ];
        var part = new C3_L15_V5 { wrongSign = WrongSign(200) };
        // Question, reason and hint are each given as text and as voice from one string. The
        // answer becomes text, so 4 is stored as "4".
        part.problems = [.. questions.Select(q => new Question
        {
            _questionText = q.Line,
            _questionAudio = Spoken(q.Line),
            _answer = $"{q.Answer}",
            _extraQuestion = q.Why,
            _extraAudio = Spoken(q.Why),
            _wrongDescription = q.Hint,
            _wrongAudio = Spoken(q.Hint),
        })];
        // Each shows on the road why it is right.
        Node[] things =
        [
            Playing("police",
                250, 70, 240, 400,
                Friend("👮🏻", 250, Pose.Stand, .72f, -95),
                Friend("👮🏻", 250, Pose.Cheer, .72f, -95, "🛑")),
            Playing("helmet",
                -60, -285, 260, 180,
                Pic(helmet, -60, -285, 220),
                Friend("fox", 20, Pose.RideABike, .62f, wears: helmet).Moves(-190, Ground, .2f, 2)),
            Playing("light",
                -400, 50, 200, 420,
                TrafficLight("red", -400, -145, 420),
                TrafficLight("red", -400, -145, 420).Leaves(1.2f),
                TrafficLight("green", -400, -145, 420).Appears(1.2f)),
            Playing("snail", "🐌",
                330, -270, 200,
                snail => snail.Moves(270, -270, 0, 4)),
            Playing("fast", fast,
                640, -110, 330,
                car => car.Moves(-1400, -110, 0, .8f).Moves(1300, -110, .8f, .02f).Moves(640, -110, .9f, .6f).Sounds("fx:whoosh", 0)),
            Playing("bell", "🔔",
                760, -280, 170,
                bell => bell.Wobbles(30, 0).Wobbles(30, .8f),
                Friend("mouse", 1200, Pose.RideABike, .7f).Moves(560, Ground, .1f, 1.2f)),
        ];
        // Each thing reports its own place in the array when it is touched, the number that the
        // answers above count on. Reordering the things means renumbering the questions.
        part.itemsList = [.. things.Select((thing, i) => thing.Calls(part.ClickItem, i))];
        // The road comes first so that everybody stands on it, and the wrong sign last so that no
        // thing covers it.
        return On(Place.Hills, Scene(part,
        [
            Street(-140, 170),
            Host(),
            .. part.itemsList,
            part.wrongSign,
        ]));
    }

    // What is counted drives on, and comes round again.
    public Node V6() => TouchAndCount(("car", "🚗", 5), ("bus", "🚌", 3), ("bike", "🚲", 4)).Standing(
        Page(Place.Hills,
            Street(205, 130),
            Street(-30, 130),
            Scenic.Box(0, -300, 1960, 90, 0, "#E9CFA0")),
        new(-2200, 0),
        ("car", 230, [(-330, 250), (360, 250), (20, 15), (370, 15), (800, 15)]),
        ("bus", 270, [(0, 265), (680, 265), (-330, 30)]),
        ("bike", 210, [(-350, -240), (-40, -235), (330, -240), (700, -235)]));

    /// <summary>
    /// The dashes are 150 long and 300 apart, so the gaps are as long as the dashes. V6 sets its
    /// traffic by the middle of each road: cars 45 above it, 205 + 45 = 250 and -30 + 45 = 15, and
    /// buses 60 above. Move a road there and its cars and buses must move too.
    /// </summary>
    static Node Street(float y, float height) => Group("street", 0, y, 0, 0,
        [Scenic.Box(0, 0, 1960, height, 0, "#7C8597"), .. SideBySide(7, 300).Select(x => Pill("line", x, 0, 150, 12, Color.White))]);

    /// <summary>
    /// Seven scenes, each with its spoken lines, the right answer and what is seen on the street.
    /// All pages are built at once and lie in one scene, with only the first one showing.
    /// </summary>
    public Node V7()
    {
        // These serve both as the answer in a scene and as the number a sign sends to ClickBtn, so
        // the two always mean the same.
        const int stop = 0, go = 1;
        (string[] Lines, int Answer, IPiece[] Seen)[] scenes =
        [
            (["The light is red.", "Stop or go?"], stop, [Light("red", 620)]),
            (["The light is green.", "Stop or go?"], go, [Light("green", 620)]),
            (["Here comes a fast car!", "Stop or go?"], stop,
                [Figure(fast, 1200, -250, 330).Moves(560, -250, .4f, 1.2f).Sounds("fx:whoosh", .4f)]),
            (["Ducks on the road!", "Stop or go?"], stop,
                [
                    Figure("🦆", 1050, -230, 230).Moves(330, -230, .4f, 2.5f),
                    Figure("🐥", 1250, -270, 130).Moves(560, -270, .4f, 2.5f),
                    Figure("🐥", 1400, -270, 130).Moves(720, -270, .4f, 2.5f),
                ]),
            (["The policeman says: Come!", "Stop or go?"], go, [Friend("👮🏻", 600, Pose.Wave)]),
            (["You are on your bike. Where is your helmet? It's at home!", "Stop or go?"], stop,
                [Friend("fox", 540, Pose.RideABike).Feels(Feeling.Shy), Big(helmet, 560, 390, 170).Comes(2.5f), Big("❓", 720, 400, 130).Comes(2.8f)]),
            (["No cars, no bikes, and the light is green.", "Stop or go?"], go, [Light("green", 620), Big("☀️", 350, 370, 190)]),
        ];
        // The part here is C3_L17_V5, a type named for another lesson, so a change to it is felt
        // here as well.
        var part = new C3_L17_V5 { clipYes = Spoken("Yes! Well done!"), clipNo = Spoken("Oh no! Look again."), wrongSign = WrongSign(200) };
        // The lines are joined for the question, "The light is red. Stop or go?" with "0", while
        // the phrases below take the same lines one by one under the same index.
        part.problems = [.. scenes.Select(s => Ask(string.Join(' ', s.Lines), $"{s.Answer}"))];
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        // After "go" Pip walks to the other side; after "stop" she waits with one foot in the air.
        static Node Answer(Sprite picture, Color colour, float x, Node waits, Node does)
        {
            // The white disc comes before the picture, which would otherwise be hidden behind it.
            // The signs are at the x of the two poles, -330 and 30, and a pole's top at -25 + 320
            // = 295 ends behind its sign.
            var answer = Group(picture.Name,
                x, 280, 280, 280,
                new Shape { Color = Color.White, Radius = 150, Border = 20, BorderColor = colour, Shadow = 12, Lip = 14 },
                Pic(picture, 0, 0, 200),
                RightMark(280, 280));
            // Hangs on this answer's own right mark, so each sign brings its own ending. RightMark
            // has to be in the group before it can be looked up here. The parameter waits is the
            // Pip who is still thinking, not the variable of that name below.
            answer["right"].Add(new ComesAlive { Waits = waits, Does = does });
            return answer;
        }
        // Everything is made anew for each scene, Pips included, since each page needs nodes of
        // its own.
        part.itemsList = [.. scenes.Select(s =>
        {
            var pip = Friend("pip", -640, Pose.Think);
            // Both endings start hidden, near the thinking Pip at -640. The walk goes on to 1150,
            // so she leaves the picture on the far side.
            var (waits, walks) = (Later(Friend("pip", -600, Pose.Kick).AtIt()), Later(Friend("pip", -640).Walks(1150)));
            return Later(Page(Place.Street,
                Group("seen", 0, 0, World.Width, World.Height, [Pole(-330), Pole(30), .. s.Seen, pip, waits, walks]),
                Group("answers",
                    0, 0, World.Width, World.Height,
                    Answer("✋", Color.Red, -330, pip, waits).Calls(part.ClickBtn, stop),
                    Answer("🚶🏻", Color.Green, 30, pip, walks).Calls(part.ClickBtn, go))));
        })];
        // Every page was made with Later, so without this the quiz would open on an empty screen.
        part.itemsList[0].Show();
        // One wrong sign serves all seven scenes, so it lies beside the pages and not in one of
        // them.
        return Scene(part, [.. part.itemsList, part.wrongSign]);
    }

    // The first line only opens the quiz.
    public Node V8()
    {
        var part = new C3_L15_V8 { wrongSign = WrongSign(200) };
        // The answers are indexes into signs below. The light, the helmet, the car and the hand
        // are asked for twice, so their signs are needed again after a right touch. "It's first
        // again" must stay after "Who wins the race?".
        part.problems =
        [
            Ask("Zarir is our policeman today. Listen to him, and touch the right sign!"),
            Ask("It can say stop, wait and go.", "0"),
            Ask("Your head needs it on a bike.", "1"),
            Ask("It's red from top to bottom. Stop!", "2"),
            Ask("Who wins the race?", "3"),
            Ask("One hand says: Wait!", "4"),
            Ask("It's round and green. Now you can walk.", "5"),
            Ask("Where is your helmet?", "1"),
            Ask("Whoosh! It's first again.", "3"),
            Ask("Red, yellow, green, and red again!", "0"),
            Ask("Don't go! Find the hand.", "4"),
        ];
        // A bridge for the fast, and signs for all the others.
        const float feet = -185;
        // The radius is half of 230, which makes the square a circle.
        static Node Round(Sprite picture, Color colour, float x) => Group("sign", x, 60, 230, 230,
            new Shape { Color = Color.White, Radius = 115, Border = 18, BorderColor = colour },
            Pic(picture, 0, 0, 150));
        // Reaches from -60 - 125 = -185, the height of feet, up to 65, so the post stands on the
        // ground and its top is hidden behind a round sign at 60.
        static Node Post(float x) => Scenic.Box(x, -60, 24, 250, 10, "#C3CCDB", "#8191AD");
        // The order gives the answer numbers, 0 for the light to 5 for the green sign. In each
        // Playing the first picture is the one at rest, and what follows is shown instead when it
        // plays. That is why the stop sign and the round signs are given a second time, beside the
        // taxi, the mouse and the duck.
        Node[] signs =
        [
            Playing("light",
                -350, 10, 190, 390,
                TrafficLight("red", -350, feet, 390),
                TrafficLight("yellow", -350, feet, 390).Leaves(.6f),
                TrafficLight("green", -350, feet, 390).Appears(.6f)),
            Playing("helmet",
                640, -60, 300, 300,
                Group("bike", 0, 0, 0, 0, Pic("🚲", 640, -80, 270), Pic(helmet, 670, 50, 150)),
                Friend("panda", 640, Pose.RideABike, .5f, feet, wears: helmet)),
            Playing("stop",
                120, 60, 250, 250,
                Pic("🛑", 120, 60, 250),
                Pic("🛑", 120, 60, 250).Wobbles(10, .5f), Pic("🚕", 900, -120, 210).Moves(330, -120, 0, .5f)),
            Playing("fast", fast,
                330, 300, 290,
                car => car.Moves(-1300, 300, 0, .6f).Moves(1300, 300, .6f, .02f).Moves(330, 300, .7f, .6f).Sounds("fx:whoosh", 0)),
            Playing("wait",
                -115, 60, 230, 230,
                Round("✋", Color.Red, -115),
                Round("✋", Color.Red, -115), Friend("mouse", 15, Pose.Kick, .45f, feet).AtIt().Comes(.1f)),
            Playing("green",
                350, 60, 230, 230,
                Round("🟢", Color.Green, 350),
                Round("🟢", Color.Green, 350), Friend("duck", 520, Pose.Walk, .45f, feet).Walks(130)),
        ];
        part.itemsList = [.. signs.Select((sign, i) => sign.Calls(part.ClickItem, i))];
        // Posts and bridge come before the signs, so the signs hang in front of them. WithCounter
        // must be given the same part that the scene holds, and it has to run before the train is
        // looked up below.
        var quiz = WithCounter(On(Place.SchoolYard, Scene(part,
            [
                Post(-115), Post(120), Post(350),
                Scenic.Box(330, 212, 1500, 44, 12, "#8C96AA", "#6E788E"),
                Friend("zarir", -760, Pose.Point, wears: "🧢"),
                .. part.itemsList,
                part.wrongSign,
            ])), part, Grows.Train)
            .Ends("zarir", "Green! Go, train, go!");
        // The train waits for the light. Whatever is called "rails" stays when it leaves.
        var station = quiz.Below<Growing>()!.Node;
        station.Add(Named("rails", TrafficLight("red", 1690, 0, 330)).With(answer: 0));
        // Same place and height as the red light and added after it, so at the end one light seems
        // to turn green.
        station.Add(Named("rails", TrafficLight("green", 1690, 0, 330)).With(GrownPiece.End));
        // The lights were added inside this same tree, so quiz already has them.
        return quiz;
    }

    /// <summary>
    /// Runs by itself when the module is loaded, so the name is registered before any exercise uses
    /// it. The puff is on the right and behind the car because the car drives to the left in these
    /// scenes, as from 1300 to -1400 in V2.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintFastCar() =>
        Sprite.Paint(fast, 512, () => Group("", 0, 0, 500, 500, Pic("💨", 140, 20, 250), Pic("🏎️", -15, 60, 485)));
}
