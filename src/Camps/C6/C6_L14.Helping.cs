/*
 * Builds two exercises set around getting lost and finding help. In V7 each card leads to an
 * outcome in the scene, whether or not it is the expected one, and C6_L14_V7 steers this by the
 * question's number and the child names "scenes" and "then". In V8 a lift goes down one floor with
 * each question, while the child looks for the answer in three shop windows. Both take their shop
 * backdrops from Hall, and both tie a question to its picture by the answer's exact text.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What would you do? And Mum comes down ten floors, one for each answer.
public sealed partial class C6_L14
{
    // Whatever the child would do, something happens.
    public Node V7()
    {
        // Keeps place and size fixed, so that Jun changes his pose without jumping when one figure
        // replaces another.
        static Node Jun(Pose pose) => Friend("jun", -620, pose, 1.2f, -430);
        // These figures are held in variables because each stands in a page and is named again in
        // Gone, which has to get that same node and not a lookalike.
        Node mei = Friend("mei", -150, Pose.Shout, .72f, -430), pip = Friend("pip", -520, Pose.Hold, 1.35f, -430, "🍦").Feels(Feeling.Scared), bear = Friend("bear", -460, Pose.Shoulders, 1.3f, -430).Feels(Feeling.Sad),
            lost = Rabbit(-460, Pose.Phone, 1.35f).Feels(Feeling.Worried), dark = Flat("dark", 0, 0, 2400, 1500, "#10152F78", 0), jun = Jun(Pose.Shrug).Feels(Feeling.Worried);
        (string Who, float X, float Y)[] mums = [("👱🏻‍♀️", -150, -170), ("mum", -780, -400), ("👩🏻‍🦱", -470, -330), ("👩🏻‍🦰", 170, -330), ("👩🏻‍🦳", 480, -400)];
        (Node Page, Node[] Then, string Line, string Answer, string Good, string Other)[] asked =
        [
            (Hall(1.5f, 200, TheWoman(140, Pose.Stand, 1.05f, -240), HelpDesk(180, -430, 760), jun),
                [Gone(jun), Friend("dad", -330, Pose.Cheer, 1.05f, -430), Jun(Pose.Cheer).Feels(Feeling.Laughs)],
                "You can't see your dad in the shop. Who can call him?", "help desk", "Good idea. They can call him.",
                "Take a deep breath. The help desk can call him."),
            (View(new(Place.Park), 1.6f, -200, 40, pip, Pic("🐝", 60, 130, 430).Floating(), Pic("🐝", 380, 360, 230).Floating(), Pic("🐝", 420, -60, 230).Floating()),
                [Gone(pip), Friend("pip", -520, Pose.Walk, 1.35f, -430).Walks(-760), Pic("🍦", -60, -310, 300).Floating().Turned(100), Pic("🐝", -60, -180, 200).Floating().Comes(.4f)],
                "There's a bee on your ice cream, and here come its sisters.", "walk away", "Right! Stay calm and walk away. Bye-bye, ice cream.",
                "Walk away slowly. Bees like quiet people."),
            (View(new(Place.Room), 1.5f, 0, 40,
                Box(-500, 40, 900, 1400, 0, "#C3D0E4", "#93A5C4"), Box(556, 40, 1200, 1400, 0, "#C3D0E4", "#93A5C4"), Flat("slit", -48, 40, 8, 1400, "#5D6B88", 0),
                Panel("buttons", 430, 90, 260, 640, "#E9EFF8", [.. InRows(8, 2, 110, 130, 0, 60).Select((at, i) => AsOne(Oval(at.X, at.Y, 96, 96, Color.White, "#C9D3E6"), Text($"{8 - i}", 54, at.X, at.Y, 90, weight: 800))), Pic("🔔", 0, -245, 120)]),
                Friend("grandma", -560, Pose.Stand, 1.2f, -430), Friend("mei", -130, Pose.Shoulders, 1.1f, -430).Feels(Feeling.Scared), dark),
                [Gone(dark), Oval(430, -155, 190, 170, "#FFE58A90"), Pic("🔔", 430, -155, 170).Floating().Wobbles(14, .1f).Wobbles(14, .6f)],
                "The lift stops, and it's dark. Grandma is with you.", "stay there", "Yes. Hold her hand and press the bell.",
                "Stay with Grandma. She can press the bell."),
            (Hall(1.4f, -200, [.. mums.Select(m => Friend(m.Who, m.X, Pose.Stand, .92f, m.Y).Looks(m.X < -150 ? 8 : m.X > -150 ? -8 : 0, -6, at: .3f)), mei]),
                [Gone(mei), Friend("mei", -150, Pose.PointUp, .72f, -430), Panel("sign", 450, 370, 340, 130, Color.Blue, new Springy(), Text("HELP DESK", 54, 0, 0, 330, color: Color.White, weight: 800))],
                "You call, \"Mum!\" and five mums look at you. Who finds the right one?", "help desk", "Clever. Tell them your surname.",
                "At the help desk you can tell them your surname."),
            (View(new(Place.Market), 1.7f, 200, 40, lost),
                [Gone(lost), Rabbit(-460, Pose.Cheer, 1.3f), Mum(900, Pose.Run, 1.4f).Moves(130, -430, .1f, 1)],
                "You are lost, and your mum says on the phone, \"I'm coming!\"", "stay there", "Yes! Now she can find you.",
                "Stay where you are. Then she can find you."),
            (View(new(Place.Park), 1.5f, 300, 40, bear, Pic("🍦", 120, -250, 430).Floating().Turned(170)),
                [Gone(bear), Friend("bear", -560, Pose.Cry, 1.3f, -430), Friend("fox", -60, Pose.Hold, 1.15f, -430, "🍦").Feels(Feeling.Happy)],
                "Your ice cream falls on the ground.", "cry", "One little tear is all right.", "You aren't crying? You're very brave!"),
        ];
        (string Name, Sprite Picture)[] cards = [("stay there", "✋🏻"), ("help desk", "🛎️"), ("walk away", "👣"), ("cry", "😢")];
        // The texts, audio and problems follow the order of asked, since C6_L14_V7 picks them and
        // the scene with one questionNum. Without isRightAnswer it would show the outcome but say
        // nothing. Each Answer must be one of the four card names, or no card could match it.
        var part = new C6_L14_V7
        {
            isRightAnswer = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightText = [.. asked.Select(a => a.Good)],
            rightText_audio = Spoken(asked.Select(a => a.Good)),
            wrongText = [.. asked.Select(a => a.Other)],
            wrongText_audio = Spoken(asked.Select(a => a.Other)),
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
        };
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            // The four cards stand in a column at y 330, 112, -106 and -324; with a height of 204
            // a step of 218 leaves a gap of 14.
            var card = CardNode(c.Name, 300, 204, 780, 330 - i * 218);
            // Moves the picture up by 28 to make room for the name written at -72.
            card["face"]["Image"].Fill(30).At(0, 28);
            return card.With(Text(c.Name, 46, 0, -72, 290, weight: 800));
        })];
        // The scenes must stay in question order under these names. "then" is held back inside its
        // scene until Answered shows it, after a right card and after any other.
        return On(Place.Shop, Scene(part,
        [
            Group("scenes", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select(a => Later(Group("scene", 0, 0, 0, 0, a.Page, Later("then", AsOne(a.Then)))))]),
            .. part.cardTransList,
        ]));
    }

    /// <summary>
    /// Ten questions take the lift from 10 down to 1, and the closing scene stands on floor 0,
    /// where the two meet.
    /// </summary>
    public Node V8()
    {
        // Lift and windows stand on this line. Goods has its own heights written out, many of them
        // -380, so a change here must be carried over there.
        const float foot = -400;
        // In a window, and what else is there when it has been found.
        static (Node Waits, Node[] Found) Goods(string name, float x, bool longEars) => name switch
        {
            "surname" when longEars => (Tag("Rabbit", "Longears", x, -110, 380), [Tag("Rabbit", "Longears", x, 60, 380), Rabbit(x, Pose.Ears, .5f, -380)]),
            "surname" => (Pic(NameTag, x, -110, 370), [Pic(NameTag, x, 20, 370), Friend("mei", x - 85, Pose.Wave, .56f, -380), Friend("jun", x + 85, Pose.Wave, .56f, -380)]),
            "address" => (Pic(Address, x, -110, 370), [Pic(Address, x, 40, 370), Post.ThePostman(x, Pose.Cheer, .46f).At(x, -380)]),
            "phone number" => (Pic(Number, x, -110, 370), [Pic(Number, x, -110, 370).Wobbles(8, .1f).Wobbles(8, .6f), Pic("🔔", x + 120, 50, 160, new Springy())]),
            "help desk" => (Pic(Desk, x, -140, 350), [TheWoman(x, Pose.Wave, .75f, -330), HelpDesk(x, -360, 350)]),
            "shopping centre" => (Pic(Centre, x, -110, 380), [Pic(Centre, x, -110, 380), Pic("🛍️", x - 100, -280, 190, new Springy()), Pic("👟", x + 110, -290, 170, new Springy())]),
            "giant carrot" => (Pic("🥕", x, -110, 400), [Pic("🥕", x, -110, 400).Wobbles(6, .1f), Rabbit(x - 90, Pose.Eat, .6f, -390)]),
            "Rabbit" => (Rabbit(x, Pose.Shrug, .8f, -380).Feels(Feeling.Worried), [Rabbit(x, Pose.Jump, .8f, -380)]),
            _ => (Mum(x, Pose.Phone, .8f, -380), [Mum(x, Pose.Run, .85f, -380)]),
        };
        (string Line, string Answer, string[] Others)[] floors =
        [
            ("Mei and Jun have the same one. It's Wang!", "surname", ["phone number", "giant carrot"]),
            ("It has a bell, and behind it somebody smiles.", "help desk", ["address", "surname"]),
            ("So many floors, and a shop behind every door!", "shopping centre", ["help desk", "phone number"]),
            ("You must know it, or the postman can't find you.", "address", ["shopping centre", "giant carrot"]),
            ("It's as big as a bus, and it has green hair.", "giant carrot", ["help desk", "Rabbit"]),
            ("L, O, N, G, and then two ears! What does Rabbit spell?", "surname", ["address", "phone number"]),
            ("Two, four, six, eight! Tap it in, and Mum answers.", "phone number", ["surname", "shopping centre"]),
            ("She looks round and can't see her mum.", "Rabbit", ["giant carrot", "address"]),
            ("The phone rings, and she comes running.", "Mrs Longears", ["Rabbit", "help desk"]),
            ("You don't know the way. Who can tell you?", "help desk", ["giant carrot", "surname"]),
        ];
        // Zoom runs through 1.3, 1.5 and 1.7 and the shift through -200, -70, 60 and 190, so
        // neighbouring floors look different; these shifts stay within Hall's limits. Mum is left
        // out of the lift where she is the answer, or she would be seen twice.
        var quiz = AskOnPages(Place.Shop, "rabbit", [.. floors.Select((floor, n) => new QuestionPage(floor.Line, floor.Answer, Hall(1.3f + n % 3 * .2f, n % 4 * 130 - 200,
            [
                Lift(-680, foot, $"{10 - n}", floor.Answer == "Mrs Longears" ? null : Mum(-680, n % 2 == 0 ? Pose.Shoulders : Pose.Phone, .95f, foot + 20).Feels(Feeling.Worried)),
                .. Among(floor.Answer, n, floor.Others).SelectMany((name, i) =>
                {
                    // Three windows at -170, 265 and 700; at 415 wide they leave 20 between them.
                    var x = -170 + i * 435f;
                    // The spelling question is known by its opening "L,", and this gives "surname"
                    // Rabbit's tag in place of Mei and Jun's. Reword that line and the wrong tag
                    // appears. A name Goods doesn't list falls through to Mum.
                    var (waits, found) = Goods(name, x, floor.Line.StartsWith("L,", StringComparison.Ordinal));
                    // The window comes first, so that the goods lie in front of it. The Spot
                    // shares its x and is a little narrower, which keeps the places to click
                    // apart.
                    return new[] { Window(x, foot, 415, 660, n + i), Spot(name, x, -110, 400, 560, waits, found) };
                }),
            ])))]);
        // The closing hall continues the lift's count with "0" and is no question itself.
        return WithCounter(quiz,
            Hall(1.5f, 0, new Confetti(), Lift(-640, -430, "0"), Hugging(60), Pic("❤️", 420, 360, 170).Floating().Comes(.8f), TheWoman(740, Pose.Clap, 1)))
            .Ends("rabbit", "Mum! You came by lift!");
    }
}
