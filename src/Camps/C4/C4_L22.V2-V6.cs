/*
 * Builds five views about doors, floors and neighbours, each method returning one finished Node
 * for the stage. V2 and V3 start from a table of tuples that feeds both a quiz part and the
 * pictures, so data and drawing stay in step by index. V4, V5 and V6 set up no part themselves and
 * hand sentences and pictures to PhotoWall, TalkInPictures and AskOnPages. Order counts inside a
 * picture: an open door and its guest are listed before the closed door that leaves them. Lamp
 * gets a larger number where the elephant is upstairs (20 to 24) than where Rabbit is (8 or 10).
 */
namespace Kestova.Camps;

// Who lives behind which door? And why does the whole house shake?
public sealed partial class C4_L22
{
    // Six doors as large as the stage: the same colours are upstairs and downstairs.
    public Node V2()
    {
        // Goes in as text and as clip, so the written and the spoken question can't drift apart.
        const string look = "What a colourful house! Who is at home?";
        (string Name, string Colour, Func<float, float, Node> Home, string Line)[] doors =
        [
            ("red upstairs", "red", (x, y) => Friend("fox", x, Pose.PlayTheTrumpet, .62f, y), "Touch the red door upstairs."),
            ("green upstairs", "green", (x, y) => Friend("🐾🐸", x, Pose.Cheer, .62f, y), "Where is the green door?"),
            ("blue upstairs", "blue", (x, y) => Friend("mouse", x, Pose.Dance, .8f, y), "Touch the blue door upstairs."),
            ("blue downstairs", "blue", (x, y) => Friend("bear", x, Pose.Hold, .62f, y, "🍯"), "Touch the blue door downstairs."),
            ("yellow downstairs", "yellow", (x, y) => Friend("🦁", x, Pose.Sing, .62f, y), "Touch the yellow door."),
            ("red downstairs", "red", (x, y) => Friend("panda", x, Pose.Eat, .62f, y, "🍕"), "Now the red door downstairs."),
        ];
        // Indexes into doors, in the order of asking: red upstairs, blue downstairs, green
        // upstairs, red downstairs, yellow downstairs, blue upstairs. Two doors of one colour
        // never follow each other, so the child has to listen for the floor as well. Each index
        // from 0 to 5 must stand here once, or a door is asked twice or not at all.
        int[] order = [0, 3, 1, 5, 4, 2];
        // The answers are door names taken through order, so the second one is doors[3], "blue
        // downstairs". Entrance gives the same names to the doors on the stage; both read the
        // table, and a renamed door stays in step.
        var part = new C4_L22_V2
        {
            quizStr = look,
            quizClip = Spoken(look),
            introSectionCount = 2,
            answerList = [.. order.Select(i => doors[i].Name)],
            rightAudio = "fx:right",
        };
        // The first three sentences belong to the three pictures that open the scene. The six
        // after them run through the same order as answerList, so sentence 3 + n asks for answer
        // n: with n = 1 that is "Touch the blue door downstairs."
        Tell(part,
        [
            "This is the red door. Fox lives here.",
            "Who lives upstairs, behind the blue door? A mouse!",
            "The yellow door is downstairs. Who lives there? Roar!",
            .. order.Select(i => doors[i].Line),
        ]);
        // Three columns, as % and * have equal rank and go from left to right: i = 4 gives 4 % 3 =
        // 1, and -480 + 540 = 60. Doors 0 and 3 share the column at -480, doors 2 and 5 the one at
        // 600.
        static float X(int i) => -480 + i % 3 * 540;
        // The first three rows of the table are upstairs, the last three downstairs. Moving a row
        // across that border changes its floor on the stage, while its name and sentence still
        // tell the old one.
        static float Y(int i) => i < 3 ? 308 : -140;
        // The numbers follow from X and Y. Both floors lie 232 under the middle of their doors
        // (308 - 76 and -140 + 372), and the lamps at -210 and 330 are halfway between the columns
        // -480, 60 and 600. Move the doors, and these have to move too.
        static Node House() => Front(0, 1960, 76, -372, -210, 330);
        // Who is at home closes the door again.
        Node Entrance((string Name, string Colour, Func<float, float, Node> Home, string Line) d, int i) =>
            Playing(d.Name, X(i), Y(i), 400, 420, Pic($"{d.Colour} door", X(i), Y(i), 420), Pic($"open {d.Colour} door", X(i), Y(i), 420), d.Home(X(i) + 20, Y(i) - 200));
        // Before the first question the whole house is looked at.
        part.announcer = Later(Group("outside", 0, 0, World.Width, World.Height, [House(), .. doors.Select((d, i) => Pic($"{d.Colour} door", X(i), Y(i), 420))]));
        // Three pictures come first, then the house to play with, then the announcer, which shows
        // the same front with plain closed doors at the same spots. In each of the three, a closed
        // door leaves at the very second its guest comes: 1.2, 1.4 and 2. If only one of the two
        // times is changed, the guest comes behind a shut door or the doorway stands empty.
        return On(Place.Paper, Scene(part,
            Hall(Peach, 1.3f, Pic("open red door", 60, 30, 980), Friend("fox", 80, Pose.Wave, 1.25f, -400).Comes(1.2f), Door("red", 60, 980).Leaves(1.2f), Friend("rabbit", -620, Pose.Point, 1.2f, NearFeet).FacingRight()),
            Floors(new(Place.Bedroom) { Without = Furnishing.All }, new(Place.Room) { Without = Furnishing.All },
                Pic("open blue door", 330, 290, 420), Friend("mouse", 350, Pose.Wave, .9f, Above).Comes(1.4f), Pic("blue door", 330, 290, 420).Leaves(1.4f),
                Pic("red door", 330, -180, 420), Friend("rabbit", -330, Pose.PointUp, .7f, -400).FacingRight()),
            Floors(new(Place.Room) { Without = Furnishing.All }, new(Place.LivingRoom) { Without = Furnishing.All },
                Pic("green door", -330, 290, 420), Pic("open yellow door", 330, -180, 420), Friend("🦁", 620, Pose.Cheer, .82f, -400).Comes(2), Pic("yellow door", 330, -180, 420).Leaves(2),
                Friend("rabbit", -330, Pose.Ears, .7f, -400).Feels(Feeling.Surprised).FacingRight()),
            Later(Group("house", 0, 0, World.Width, World.Height, [House(), .. doors.Select(Entrance)])),
            part.announcer));
    }

    // Rabbit is at home, each time in another room. One sees only eyes in the window of the door, and three photos of neighbours.
    public Node V3()
    {
        (string Name, Sprite Picture, string Voice, string Line, string[] Others, Place Where, Mood Hour, string Reply, Node Comes)[] visitors =
        [
            ("mouse", "🐭", "mouse", "Knock, knock! I'm very small, and I like cheese.", ["bear", "panda"], Place.Kitchen, Mood.Day,
                "It's me, Mouse! Yum, yum!", AsOne(Pic("🧀", -60, -170, 860), Friend("mouse", -60, Pose.Cheer, 1, 90), Friend("rabbit", 600, Pose.Laugh, 1.3f, NearFeet))),
            ("bear", "🐻", "bear", "Knock, knock! Do you have some honey for me?", ["fox", "frog"], Place.LivingRoom, Mood.Evening,
                "It's me, Bear! I love your honey.", AsOne(Friend("bear", -230, Pose.Hold, 1.7f, -520, "🍯").Feels(Feeling.Yummy), Friend("rabbit", 480, Pose.Shrug, 1.2f, NearFeet))),
            ("dog", "🐶", "jun", "Knock, knock! I'm brown and white. Is my ball in your room?", ["mouse", "panda"], Place.Room, Mood.Day,
                "It's me, Dog! Woof, here it is!", AsOne(Friend("🐕", -260, Pose.Jump, 1.8f, NearFeet), Pic("⚽", 130, -60, 260), Friend("rabbit", 560, Pose.Fall, 1.2f, NearFeet))),
            ("frog", "🐸", "zarir", "Knock, knock! I'm green. Can I swim in your bath?", ["dog", "bear"], Place.Bathroom, Mood.Day,
                "It's me, Frog! Splash!", AsOne(Friend("🐾🐸", -130, Pose.Cheer, 1.5f, -260).Floating(), Near("long bath", -130, -210, 1050), Pic("💦", -560, 230, 300), Friend("rabbit", 660, Pose.Mouth, 1.2f, NearFeet).Feels(Feeling.Surprised))),
            ("fox", "🦊", "fox", "Knock, knock! I'm orange, and I have a soft tail.", ["frog", "mouse"], Place.Party, Mood.Evening,
                "It's me, Fox! Let's dance!", AsOne(Friend("fox", -330, Pose.Dance, 1.5f, NearFeet), Friend("rabbit", 330, Pose.Dance, 1.4f, NearFeet), Pic("🎶", 0, 330, 260))),
            ("panda", "🐼", "panda", "Knock, knock! I'm black and white, and I'm so tired.", ["dog", "fox"], Place.Bedroom, Mood.Night,
                "It's me, Panda! Good night!", AsOne(Friend("panda", -60, Pose.SleepInBed, 1.5f, -470), Friend("rabbit", -760, Pose.Hush, 1.1f, NearFeet).Feels(Feeling.Surprised))),
        ];
        // One colour for each visitor, taken by turn. A seventh visitor without a seventh colour
        // would run past the end of the array.
        string[] colours = ["green", "blue", "orange", "purple", "pink", "red"];
        // One entry for each visitor, in table order. The interval is the length of that visitor's
        // own clip, so a longer sentence brings its longer time with it.
        var part = new C4_L22_V3 { data = [.. visitors.Select(v => new C4_L22_V3_Data { interval = Spoken(v.Line, v.Voice).Length, extra_str = "Who is it?" })] };
        // The door is now at the left, now at the right.
        static float Side(int turn) => turn % 2 == 0 ? -1 : 1;
        // The eyes sit at 0, 0 because their group already stands at the window: Side(turn) * 590
        // and 130 are also the middle of the window box on the page. The pages below take these
        // nodes by turn, so the array has to be filled before they are built.
        part.objs = [.. visitors.Select((_, turn) => Later(Group("visitor", Side(turn) * 590, 130, 0, 0, new PopUp(), Pic("👀", 0, 0, 270))))];
        // A golden frame, a pale sheet and the neighbour's picture, found by name in the visitors
        // table. First throws if nobody has that name, so whoever stands in Others must also be a
        // visitor. The frog is drawn at 230 instead of 300.
        Node Photo(string who, float x, float y) => AsOne(
            Box(x, y, 400, 250, 30, "#E2B04A", "#C98E3C"), Box(x, y, 360, 214, 18, "#E4F3FF", "#BFE0F7"),
            Pic(visitors.First(v => v.Name == who).Picture, x, y, who == "frog" ? 230 : 300));
        // Each visitor gives one page. The answer is v.Name and each photo's Spot is called after
        // its neighbour, so the right photo is the one whose name equals the answer. Then shows
        // the same room at the same hour, now with the visitor inside.
        var scene = By(part, () => AskOnPages(Place.Paper, "rabbit", [.. visitors.Select((v, turn) =>
        {
            // Door and photos take opposite sides. Turn 0 has the door at -590 and the photos at
            // 640, turn 1 has them at 590 and -640. The photos hang at heights 300, 25 and -250,
            // which leaves 25 between frames 250 high.
            var (door, photos) = (Side(turn) * 590, Side(turn) * -640);
            // Rabbit stands between the door and the photos, 400 from the door. On odd turns the
            // door is at the right, and only then is she turned with FacingRight.
            var listens = Friend("rabbit", Side(turn) * 190, Pose.Listen, 1.1f, NearFeet);
            return new QuestionPage(v.Line, v.Name, View(v.Where, v.Hour, 1.3f, 0, 60,
            [
                Door(colours[turn], door, 1000),
                Box(door, 130, 400, 420, 36, "#E9F8FF", "#BFE4FA").Edged(18, Color.White),
                part.objs[turn],
                turn % 2 == 0 ? listens : listens.FacingRight(),
                .. Among(v.Name, turn + 1, v.Others).Select((who, i) => Spot(who, photos, 300 - i * 275, 400, 250, Photo(who, photos, 300 - i * 275))),
            ]), $"<by={v.Voice}>{v.Reply}").Then(View(v.Where, v.Hour, 1.5f, 0, 60, v.Comes));
        })]));
        // Nothing earlier in this method fills problems or cards, so the clips are set only after
        // By has returned the scene. The index is the visitor's row, which means the part needs a
        // problem and a card for each row.
        foreach (var (i, visitor) in visitors.Index())
        {
            (part.problems[i]._questionAudio, part.problems[i]._extraAudio) = (Spoken(visitor.Line, visitor.Voice), Spoken("Who is it?"));
            // The same reply and voice stand on the page as text with a by mark. Both come from
            // one row, so a changed reply reaches the card and the page together.
            part.cards[i]._rightaudio = Spoken(visitor.Reply, visitor.Voice);
        }
        return scene;
    }

    /// <summary>
    /// Lift and passenger share x, so a caller can move them as one: V4 leaves it at 60, V6 puts
    /// the elephant at -330, just where the closed lift was. The elephant is drawn at 1.6, anybody
    /// else at 1.05, which is what makes the lift look very big for Mouse.
    /// </summary>
    static Node InTheLift(string who, float x = 60) => AsOne(Pic(OpenLift, x, 30, 980).Floating(), Friend(who, x, Pose.Wave, who == "🐘" ? 1.6f : 1.05f, -400));

    // In this order both floors hang side by side when one of them is asked for.
    public Node V4() => PhotoWall("snail", Place.LivingRoom, new[] { Words[3], Words[0], Words[1], Words[4], Words[2] }.Asking(
            ("knock", "<by=rabbit>I don't have a key. What do I do?"),
            ("neighbour", "I can hear him singing through the wall. Who is it?"),
            ("lift", "Doors open, doors close, and up we go!"),
            ("upstairs", "Rabbit is above the lamp. Where is she?"),
            ("downstairs", "Rabbit is under the lamp. Where is she?")),
        (Floors(new(Place.Bedroom), new(Place.LivingRoom), Friend("rabbit", 0, Pose.Dance, .68f, Above), Lamp(10), Friend("bear", -330, Pose.PointUp, .82f, -400)),
            "They're dancing upstairs, and downstairs, too!", Floors(new(Place.Bedroom), new(Place.LivingRoom),
                Friend("rabbit", -200, Pose.Dance, .68f, Above), Friend("mouse", 200, Pose.Dance, .6f, Above), Lamp(10), Friend("bear", -260, Pose.Dance, .7f, -400))),
        (Hall(Peach, 1.4f, Door("blue", 330), Friend("rabbit", -170, Pose.Knock, 1.35f, NearFeet).AtIt().FacingRight().Sounds("fx:knock", .3f).Sounds("fx:knock", .6f)),
            "Knock, knock! Oh, an elephant is opening the door!", Hall(Peach, 1.4f,
                Pic("open blue door", 330, 30, 940), Friend("🐘", 330, Pose.Wave, 1.2f, -400).Floating(), Friend("rabbit", -430, Pose.Head, 1.3f, -430).FacingRight().Feels(Feeling.Surprised))),
        (Hall(Green, 1.2f, Pic("open blue door", 330, 30, 940).Floating(), Friend("rabbit", -520, Pose.Wave, 1, NearFeet).FacingRight(), Friend("grandpa", 240, Pose.Sing, 1.35f, -460), Pic("🎶", -130, 300, 260)),
            "<by=owl>My neighbour is singing, and now Rabbit is singing, too. Oh no!", Hall(Green, 1.2f,
                Friend("grandpa", -330, Pose.Sing, 1.25f, -430).FacingRight(), Friend("rabbit", 200, Pose.Sing, 1.25f, -430), Friend("owl", 720, Pose.Ears, 1, -430).Feels(Feeling.Surprised), Pic("🎶", -60, 330, 260).Comes(.4f))),
        (Floors(new(Place.Room), new(Place.Kitchen), Friend("🐘", -60, Pose.Cheer, 1.25f, Above), Lamp(24), Friend("rabbit", -330, Pose.Ears, .7f, -400).Feels(Feeling.Surprised)),
            "The elephant is jumping, and Rabbit has a new hat.", Floors(new(Place.Room), new(Place.Kitchen),
                Friend("🐘", -60, Pose.Jump, 1.1f, Above).Bobs(0, 40, .3f), Lamp(24), Friend("rabbit", -130, Pose.Cheer, .7f, -400, wears: "hard hat"))),
        (Hall(Blue, 1.3f, InTheLift("🐘"), Friend("owl", -600, Pose.Head, 1.1f, NearFeet).Feels(Feeling.Surprised)),
            "The elephant is out. Now Mouse has a very big lift!", Hall(Blue, 1.3f, InTheLift("mouse"), Friend("🐘", -640, Pose.Wave, 1.5f, -430).FacingRight())));

    // From below one hears somebody who hops, and somebody who is no rabbit.
    public Node V5() => TalkInPictures(
        View(Place.LivingRoom, 1.3f, 0, 50, Friend("🐘", 0, Pose.Cheer, 1.8f, NearFeet), Friend("bear", -640, Pose.Hold, 1.1f, NearFeet, "💐").Feels(Feeling.Happy), Friend("rabbit", 660, Pose.Clap, 1.1f, NearFeet)),
        ("bear tired", "Who is knocking? It's six o'clock!",
            View(new Backdrop(Place.LivingRoom, Mood.Night) { Without = Furnishing.Shelf }, 1.5f, -200, 50, Clock(6, 0, 400, 240, 420), Friend("bear", -200, Pose.Head, 1.45f, -480).Wears(Clothes.Pyjamas | Clothes.Slippers).Feels(Feeling.Tired))),
        ("rabbit happy", "Good morning, neighbour! I live above you.", Hall(Purple, 1.4f, Pic("open blue door", -380, 30, 1000),
            Friend("bear", -380, Pose.Stand, 1.1f, -400).Wears(Clothes.Pyjamas | Clothes.Slippers).Feels(Feeling.Tired), Friend("rabbit", 330, Pose.PointUp, 1.35f, NearFeet).Feels(Feeling.Happy))),
        ("bear worried", "Boom, boom, boom! Is that you upstairs?", View(new Backdrop(Place.LivingRoom, Mood.Evening), 1.4f, 0, 50, Pic("hanging lamp", 60, 330, 520).Wobbles(16, .1f, .35f).Wobbles(12, 1.2f, .3f),
            Friend("bear", -400, Pose.PointUp, 1.35f, NearFeet).Wears(Clothes.Pyjamas | Clothes.Slippers).Feels(Feeling.Worried).FacingRight(), Friend("rabbit", 560, Pose.Listen, 1.15f, NearFeet))),
        ("rabbit happy", "Yes! I hop every morning, like this!",
            Floors(new(Place.Bedroom), new(Place.LivingRoom), Friend("rabbit", 0, Pose.Jump, .55f, 110).Feels(Feeling.Happy).Bobs(0, 40, .1f).Bobs(0, 40, .9f).Bobs(0, 40, 1.7f),
                Lamp(8), Friend("bear", -420, Pose.Ears, .82f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised))),
        ("bear laughs", "But you're so light! I can hear an elephant.", View(Place.LivingRoom, 1.9f, 200, 50, Friend("bear", -330, Pose.Laugh, 1.7f, -640).Wears(Clothes.Pyjamas), Friend("rabbit", 480, Pose.Hold, 1.25f, -440, "🪶"))),
        ("rabbit surprised", "Shh! Now I'm not hopping.",
            View(new Backdrop(Place.LivingRoom, Mood.Evening), 1.5f, 0, 50, Pic("hanging lamp", 60, 330, 520).Wobbles(24, .1f, .3f).Wobbles(24, 1, .3f),
                Pic("white dust", -430, 250, 420).Floating().Moves(-430, -30, .2f, 2), Friend("rabbit", 400, Pose.Hush, 1.35f, NearFeet).Feels(Feeling.Surprised),
                Friend("bear", -430, Pose.Head, 1.25f, NearFeet).Wears(Clothes.Pyjamas).Feels(Feeling.Scared))),
        ("bear scared", "Then who lives up there?", Floors(new(Place.Room), new(Place.LivingRoom), Friend("🐘", 60, Pose.Jump, 1.05f, 120).Bobs(0, 50, .1f).Bobs(0, 50, .9f).Bobs(0, 50, 1.7f),
            Lamp(22), Friend("bear", -420, Pose.PointUp, .82f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Scared), Friend("rabbit", 420, Pose.Ears, .7f, -400).Feels(Feeling.Scared))),
        // Now she lives downstairs.
        ("🐘", "Sorry! I'm your neighbour, too.",
            View(Place.LivingRoom, 1.3f, 100, 50, Cut("M 0 0 L 130 90 L 260 40 L 430 130 L 600 60 L 760 100 L 900 0 Z", 10, "#7A4E34", "#4A2E20").At(-420, 545), Pic("white dust", 60, 230, 560),
                Friend("🐘", 30, Pose.Sit, 1.7f, NearFeet), Friend("bear", -660, Pose.Shoulders, 1.05f, NearFeet).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised), Friend("rabbit", 680, Pose.Head, 1.05f, NearFeet).Feels(Feeling.Laughs))))
        .Speaks("🐘", with: "grandpa");

    // The word that is found happens.
    public Node V6()
    {
        // Kept in a variable because the second page needs this very node twice: once in the
        // picture, and once in Instead, which names whom the dancing Rabbit replaces. A second
        // Friend call there would name a Rabbit who isn't on the stage.
        var above = Friend("rabbit", -130, Pose.Shrug, .7f, Above);
        // On each page one word stands in four places: in brackets in the sentence, as the answer,
        // as the first argument of Boards and among its three choices. Change it in all four
        // together. The pieces after the choices show what the word does, and they are placed to
        // fit what is already there: the open green door lands at -330, 30 with size 980, over the
        // closed one.
        return AskOnPages(Place.Paper, "rabbit",
            new("My legs are so tired! Let's take the [lift].", "lift", Hall(Blue, 1.3f, [Pic("lift", -330, 30, 980), Stairs().Sized(.6f).At(85, -150), .. Boards("lift", ["stairs", "lift", "bus"], InTheLift("🐘", -330))])),
            new("The party is in the living room. Come [downstairs]!", "downstairs", Floors(new(Place.Bedroom), new(Place.LivingRoom), [above, Friend("fox", -600, Pose.Dance, .7f, -400), Pic("🎂", -330, -290, 240),
                .. Boards("downstairs", ["downstairs", "upstairs", "outside"], new Instead { of = above },
                    Friend("rabbit", -130, Pose.Dance, .7f, 120).Moves(-130, -400, .1f, .6f).Sounds("fx:bounce", .7f), Friend("bear", 200, Pose.Clap, .7f, -400))])),
            new("The door is shut, and there's no bell. I have to [knock].", "knock",
                Hall(Peach, 1.5f, [Door("red", -130, 1000), .. Boards("knock", ["ring", "sing", "knock"],
                    Friend("rabbit", -640, Pose.Knock, 1.3f, NearFeet).AtIt().FacingRight().Sounds("fx:knock", .1f).Sounds("fx:knock", .4f), Pic("💥", -230, 150, 260).Comes(.2f))])),
            new("Look at the lamp! Who's jumping [upstairs]?", "upstairs", Floors(new(Place.Room), new(Place.Kitchen),
                [Lamp(20), Friend("bear", -330, Pose.PointUp, .82f, -400).FacingRight(), .. Boards("upstairs", ["downstairs", "outside", "upstairs"], Friend("🐘", -60, Pose.Cheer, 1.25f, Above).Bobs(0, 40, .1f).Bobs(0, 40, .9f))])),
            new("Who lives next door to me? Hello, [neighbour]!", "neighbour",
                Hall(Purple, 1.4f, [Door("green", -330, 980), .. Boards("neighbour", ["neighbour", "Grandma", "teacher"],
                    Pic("open green door", -330, 30, 980), Friend("grandpa", -320, Pose.Wave, 1.15f, -400), Pic("❤️", -40, 300, 190).Comes(.3f))])));
    }
}
