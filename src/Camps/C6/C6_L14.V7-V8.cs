/*
 * Makes the last two lessons of this camp. V7 shows six situations and four cards with things one
 * could do; each situation has a picture of what happens next, a reply for the expected card and
 * another for the rest. V8 builds ten question pages from a table of floors, with a lift in the
 * middle and two choices on either side, and a second table tells what follows each answer. In
 * both, the tables are matched by position and the answers by name, so a row can't be moved or
 * renamed alone.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// What would you do? And Mum comes down ten floors, one for each answer.
public sealed partial class C6_L14
{
    // Inside the lift.
    static Node Buttons(float x) => Panel("buttons", x, 90, 260, 640, "#E9EFF8",
        [.. InRows(8, 2, 110, 130, 0, 60).Select((at, i) => AsOne(Oval(at.X, at.Y, 96, 96, Color.White, "#C9D3E6"), Text($"{8 - i}", 54, at.X, at.Y, 90, weight: 800))), Pic("🔔", 0, -245, 120)]);

    // Whatever the child would do, something happens.
    public Node V7()
    {
        // The worried Jun and the cheering one stand on the same spot with the same size, so he
        // seems only to change his pose when one takes the other's place.
        static Node Jun(Pose pose) => Friend("jun", -620, pose, 1.2f, -430);
        // Takes the place of inTheLift when the light is back. The shining bell beside it is drawn
        // over the one from Buttons(430): that panel's middle is at 90 and its bell 245 lower,
        // hence -155. Move the panel, and the bell in the answer has to move too.
        static Node Safe()
        {
            var both = Together("mei", Pose.Hug, "grandma", -340, 1.3f, -430);
            // Mei is found by the name passed to Together, and she alone is made smaller, so that
            // Grandma is the taller one.
            both["mei"].Zoom = .72f;
            return both;
        }
        // These nodes stand on a page and are named again in Gone when the answer comes, so both
        // places must use the same node. The five mums below turn their eyes towards Mei at -150:
        // those to the left of her look 8 to the right, those to the right look -8. If Mei is
        // moved, the -150 in that comparison has to move with her.
        Node mei = Friend("mei", -150, Pose.Shout, .72f, -430), pip = Friend("pip", -520, Pose.Hold, 1.35f, -430, "🍦").Feels(Feeling.Scared), bear = Friend("bear", -460, Pose.Shoulders, 1.3f, -430).Looks(8, 6),
            lost = AsOne(Rabbit(-460, Pose.Listen, 1.35f).Feels(Feeling.Worried), Mum(190, Pose.Wave, .78f, -310)), dark = Flat("dark", 0, 0, 2400, 1500, "#10152F78", 0), inTheLift = AsOne(Friend("grandma", -560, Pose.Stand, 1.2f, -430), Friend("mei", -130, Pose.Shoulders, 1.1f, -430).Feels(Feeling.Scared)), jun = Jun(Pose.Shrug).Feels(Feeling.Worried);
        (string Who, float X, float Y)[] mums = [("👱🏻‍♀️", -170, -150), ("mum", -800, -400), ("👩🏻‍🦱", -490, -230), ("👩🏻‍🦰", 150, -230), ("👩🏻‍🦳", 460, -400)];
        (Node Page, Node[] Then, string Line, string Answer, string Good, string Other)[] asked =
        [
            (Hall("music", 1.5f, 200, jun),
                [Gone(jun), TheWoman(140, Pose.Stand, 1.05f, -240), HelpDesk(180, -430, 760), Friend("dad", -330, Pose.Cheer, 1.05f, -430), Jun(Pose.Cheer).Feels(Feeling.Laughs)],
                "You can't see your dad in the shop. Who can call him?", "help desk", "Good idea. They can call him.",
                "Take a deep breath. The help desk can call him."),
            (View(Place.Park, 1.6f, -200, 40, pip, Pic("🐝", -270, 120, 130).Bobs(0, 20, .3f), Pic("🐝", -50, 130, 180).Bobs(0, 30, .6f), Pic("🐝", 130, 260, 160).Bobs(0, 30, .9f)),
                [Gone(pip), Friend("pip", -520, Pose.Walk, 1.35f, -430).Walks(-760), Pic("🍦", -60, -310, 300).Turned(100), Pic("🐝", -60, -180, 200).Comes(.4f)],
                "There's a bee on your ice cream, and here come its sisters.", "walk away", "Right! Stay calm and walk away. Bye-bye, ice cream.",
                "Walk away slowly. Bees like quiet people."),
            (View(Place.Room, 1.5f, 0, 40,
                Box(-500, 40, 900, 1400, 0, "#C3D0E4", "#93A5C4"), Box(556, 40, 1200, 1400, 0, "#C3D0E4", "#93A5C4"), Flat("slit", -48, 40, 8, 1400, "#5D6B88", 0),
                Buttons(430),
                inTheLift, dark),
                [Gone(dark), Gone(inTheLift), Safe(), Oval(430, -155, 190, 170, "#FFE58A90"), Pic("🔔", 430, -155, 170).Wobbles(14, .1f).Wobbles(14, .6f)],
                "The lift stops, and it's dark. Grandma is with you.", "stay there", "Yes. Give her a hug, and press the bell.",
                "Stay with Grandma. She can press the bell."),
            (Hall("dresses", 1.4f, -200, [.. mums.Select(m => Friend(m.Who, m.X, Pose.Stand, .84f, m.Y).Looks(m.X < -150 ? 8 : m.X > -150 ? -8 : 0, -6, at: .3f)), mei]),
                [Gone(mei), Friend("mei", -150, Pose.PointUp, .72f, -430), Panel("sign", 450, 370, 340, 130, Color.Blue, new Springy(), Text("HELP DESK", 54, 0, 0, 330, color: Color.White, weight: 800))],
                "You call, \"Mum!\" and five mums look at you. Who can find the right one?", "help desk", "Clever. Tell them your surname.",
                "At the help desk you can tell them your surname."),
            (View(Place.Market, 1.7f, 200, 40, lost),
                [Gone(lost), Rabbit(-460, Pose.Cheer, 1.3f), Mum(900, Pose.Run, 1.4f).Moves(130, -430, .1f, 1)],
                "Your mum sees you and calls, \"I'm coming!\" What do you do?", "stay there", "Yes! Now she can find you.",
                "Stay where you are. Then she can find you."),
            (View(Place.Park, 1.5f, 300, 40, bear, Pic("🍦", 450, -280, 340).Turned(170)),
                [Gone(bear), Friend("bear", -560, Pose.Cry, 1.3f, -430), Friend("fox", -110, Pose.Hold, 1.1f, -430, "🍦").Feels(Feeling.Happy)],
                "Your ice cream falls, and your eyes get wet. What can you do?", "cry", "One little tear is all right.", "You aren't crying? You're very brave!"),
        ];
        (string Name, Sprite Picture)[] cards = [("stay there", "✋🏻"), ("help desk", Desk), ("walk away", "👣"), ("cry", "😢")];
        // Four lists come from asked and keep its order: question, kind word and the word for
        // another choice belong together by position. Each Answer must be the name of one of the
        // four cards. "help desk" and "stay there" are wanted twice, so a card is needed again
        // after it has been right once.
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
        // One node for each card, in the same order as part.cards and with the same name. They
        // stand in a column at 300, 82, -136 and -354; a card is 204 high, so 14 is left between
        // two of them.
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            var card = CardNode(c.Name, 300, 204, 780, 300 - i * 218);
            // The picture is moved up by 32 to make room for the words, which are written 58 below
            // the middle.
            card["face"]["Image"].Fill(36).At(0, 32);
            return card.With(Text(c.Name, 44, 0, -58, 280, weight: 800));
        })];
        // The scenes follow the order of the questions, and TurnsWithQuestions sits in their group
        // to turn them. Scenes start hidden, and within each the "then" part is hidden once more,
        // so what happens can't be seen before the answer.
        return On(Place.Shop, Scene(part,
        [
            Group("scenes", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select(a => Later(Group("scene", 0, 0, 0, 0, a.Page, Later("then", AsOne(a.Then)))))]),
            FewAtOnce.Of(part.cardTransList),
            .. part.cardTransList,
        ]));
    }

    /// <summary>
    /// The tables floors and then must have the same number of rows, as row n of one is followed by
    /// row n of the other. This can't go by the answer's name, because "surname" and "help desk"
    /// are each right on two floors and lead to different pages. In goods, Size times Below lifts a
    /// picture so that its foot touches the stand: the carrot's middle is 620 * .46, about 285,
    /// above it.
    /// </summary>
    public Node V8()
    {
        // What lies on a stand, how large it is, and how much of its picture is below its middle.
        (string Name, Sprite Picture, float Size, float Below)[] goods =
        [
            ("surname", NameTag, 560, .26f), ("address", Address, 560, .33f), ("phone number", Number, 560, .5f), ("help desk", Desk, 520, .45f),
            ("shopping centre", Centre, 620, .48f), ("giant carrot", "🥕", 620, .46f),
        ];
        // On each floor something else is sold, and somebody else goes down with Mum.
        (string Line, string Answer, string Others, string Sells, Node? Rider)[] floors =
        [
            ("It comes after your first name. Mei and Jun share it.", "surname", "phone number, help desk, address", "hats", null),
            ("It has a bell, and behind it somebody smiles.", "help desk", "address, surname, phone number", "toys", Rider("panda", "🧸")),
            ("So many floors, and a shop behind every door!", "shopping centre", "help desk, surname, giant carrot", "music", Rider("pip", "🎺")),
            ("You must know it, or the postman can't find you.", "address", "shopping centre, phone number, help desk", "books", Rider("owl", "📖")),
            ("It's as big as a bus, and it has green hair.", "giant carrot", "help desk, shopping centre, address", "dresses", Rider("mouse", "👗")),
            ("L, O, N, G, and then two ears! What am I spelling?", "surname", "address, phone number, giant carrot", "fruit", Rider("🐷", "🍉")),
            ("Tap it in, and Mum answers.", "phone number", "surname, address, shopping centre", "fish", Rider(Kitten, "🐠")),
            ("She's looking round, and she can't see her mum.", "Rabbit", "Little Bear, Chick, Jun", "cakes", Rider("bear", "🎂")),
            ("Her phone is ringing. \"Your little girl is here!\" Now she's running.", "Mrs Longears", "Rabbit, Little Bear, Chick", "shoes", Friend("🐘", 0, Pose.Stand, 1.05f, Feet + 20)),
            ("You don't know the way. Who can tell you?", "help desk", "giant carrot, shopping centre, surname", "stairs", Rider("snail", null)),
        ];
        // Somebody with empty hands stands, and everybody else holds the thing from that floor.
        // The small size and the 95 to the right leave room for Mum at -50.
        static Node Rider(string who, Sprite? holds) => Friend(who, 95, holds is null ? Pose.Stand : Pose.Hold, .58f, Feet + 10, holds);
        // Turns the name of a choice into what stands beside the lift: a worried figure for a
        // person, a picture on a stand for a thing. The flag longEars matters only for "surname".
        Node Waits(string name, float x, bool longEars)
        {
            if (name == "Rabbit") return Rabbit(x, Pose.Shrug, 1.15f, Feet).Feels(Feeling.Worried);
            if (name == "Mrs Longears") return Mum(x, Pose.Shrug, 1.15f, Feet).Feels(Feeling.Worried);
            // "Little Bear" is what the last case of the switch stands for, so a new name in the
            // condition above it needs its own case or it will look like a bear.
            if (name is "Little Bear" or "Chick" or "Jun") return Friend(name switch { "Jun" => "jun", "Chick" => "🐥", _ => "🐻" }, x, Pose.Shrug, name == "Jun" ? 1.15f : 1, Feet).Feels(Feeling.Worried);
            // First throws if no row has this name, so a new word in Answer or Others must be in
            // goods or be one of the people above.
            var (_, picture, size, below) = goods.First(g => g.Name == name);
            // The top of the stand is taken as Feet + 105. On the floor that spells the name with
            // two ears, the tag shows "Rabbit" and "Longears" in place of the usual picture.
            return AsOne(Box(x, Feet + 50, 460, 130, 30, Color.White, "#C9D6EC"), Oval(x, Feet + 112, 460, 70, "#FFFFFF", "#E3EBF8"),
                name == "surname" && longEars ? Tag("Rabbit", "Longears", x, Feet + 230, 560) : Pic(picture, x, Feet + 105 + size * below, size).Floating());
        }
        // What comes of each, and what Rabbit says then.
        (string Said, Node Page)[] then =
        [
            ("Hello, Mei Wang! Hello, Jun Wang!",
                View(Place.Classroom, 1.5f, 0, 40, Friend("mei", -360, Pose.Wave, 1.25f, -430), Friend("jun", 360, Pose.Wave, 1.25f, -430),
                    Panel("name", 0, 300, 620, 230, Color.Blue, Text("Wang", 170, 0, 0, 600, color: Color.White, weight: 800)))),
            ("Ding! Can you call my mum, please?", Hall("lost", 1.6f, 200, TheWoman(330, Pose.Wave, 1.15f, -230), HelpDesk(330, -430, 900), Rabbit(-560, Pose.Beg, 1.2f))),
            ("Ten floors! Where can Mum be?", View(Place.Street, 1.4f, -300, 40, BigFront(300, -260, 780), Rabbit(-560, Pose.Mouth, 1.1f))),
            ("A letter for 7 Garden Street!", View(Place.Garden, 1.5f, -200, 40, HouseWithNumber("7", 330, 60, 900), Post.ThePostman(-450, Pose.Cheer, 1.1f).At(-450, -430))),
            ("Crunch! Sorry, it was so big.", Hall("fruit", 1.7f, -200, Pic("bitten carrot", 240, 20, 860).Floating(), Friend("rabbit", -420, Pose.Eat, 1.3f, -430, "🥕").Feels(Feeling.Yummy))),
            ("Long … ears! Now everybody can write it.", Hall("hats", 1.5f, 300, Rabbit(0, Pose.Ears, 1.35f), Tag("Rabbit", "Longears", 0, -250, 900))),
            ("Ring, ring! Mum is in the lift.", View(Place.Room, 1.5f, 0, 40, Box(0, 40, 2000, 1400, 0, "#C3D0E4", "#93A5C4"), Flat("slit", -48, 40, 8, 1400, "#5D6B88", 0), Mum(-200, Pose.Phone, 1.35f), Buttons(430))),
            ("I'm not crying. My ears are wet.", Hall("fish", 1.8f, 200, Rabbit(-60, Pose.Cry, 1.45f), Friend("owl", 560, Pose.Beckon, 1.1f, -430))),
            ("Mum is running! I can hear her shoes.", Hall("shoes", 1.4f, -200, Mum(-420, Pose.Run, 1.35f).FacingRight().Moves(60, -430, .1f, 1.4f), Pic("💨", -760, -200, 300).Mirrored())),
            ("Straight ahead, and there's the lift!", Hall("stairs", 1.5f, -200, TheWoman(-420, Pose.Point, 1.15f).FacingRight(), Lift(460, -430, "0"))),
        ];
        // The lift shows 10 - n, so it goes from 10 to 1. Mum rides in it except when Mrs Longears
        // is the answer, as she then waits among the choices. Answer and three Others make four
        // names for four places; Zip stops at the shorter row, so a name too many would be dropped
        // silently. A choice is shrunk to .62 about the middle, which lifts its ground to Feet *
        // .62, and Feet * .38 brings it down again; the two numbers must add up to 1. The 5 is the
        // row with the two ears.
        var quiz = AskOnPages(Place.Shop, "rabbit", [.. floors.Select((floor, n) => new QuestionPage(floor.Line, floor.Answer, Hall(floor.Sells, 1.4f, n % 3 * 200 - 200,
            [
                Lift(0, Feet, $"{10 - n}", floor.Answer == "Mrs Longears" ? null : Mum(floor.Rider is null ? 0 : -50, n % 2 == 0 ? Pose.Shoulders : Pose.Phone, .95f, Feet + 20).Feels(Feeling.Worried), floor.Rider),
                // Two on each side of the lift.
                .. Among(floor.Answer, n, floor.Others.Split(", ")).Zip([-780f, -430, 430, 780], (name, x) =>
                    Spot(name, x, -170, 340, 500, AsOne(Waits(name, 0, n == 5)).Sized(.62f).At(x, Feet * .38f), name == floor.Answer ? [AsOne()] : [])),
            ]), then[n].Said).Then(then[n].Page))]);
        // The last floor was 1, so the lift arrives at "0" here, as it already does on the page
        // after the tenth answer. With more or fewer floors, the 10 in the lift's number has to
        // change, or the countdown won't end here.
        return WithCounter(quiz,
            Hall("stairs", 1.5f, 0, new Confetti(), Lift(-640, -430, "0"), Hugging(60), Pic("❤️", 420, 360, 170).Comes(.8f), TheWoman(740, Pose.Clap, 1)))
            .Ends("rabbit", "Mum! You came by lift!");
    }
}
