/*
 * Builds five scenes, each put together as a fresh tree of nodes when its method is called. V4
 * gives every question a function of done that lists the pieces for both states, with null where a
 * piece is absent. V5 and V6 pair spoken or sung lines with pictures. V7 has two words spelled,
 * enlarged by InLargeLetters before AndThere adds the film, and V8 asks ten questions over choices
 * built by Thing. Pictures such as Poster, DrawnMouse and Tablet are only names here: Paint
 * registers the drawings behind them.
 */
namespace Kestova.Camps;

// A film of their own, and a mother who can't stop.
public sealed partial class C7_L08
{
    // Now they make a film themselves.
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Street,
        new("I've painted it, and Bear needs four pins. It's the new …", "poster", "cartoon, ticket", "The poster is on the wall. And so is Bear!", new(Place.Street), done =>
        [
            Front("#D8465C"), done ? Sheet(230, 80, 1.05f) : null, Friend("mei", done ? -720 : -560, done ? Pose.Laugh : Pose.Explain, 1),
            // A pin holds him by his jumper.
            done ? Friend("bear", -270, Pose.Shrug, .95f, -230).Floating().Meant().FacingRight().Feels(Feeling.Surprised).Wobbles(5, .7f) : Friend("bear", 60, Pose.Stand, 1.08f).FacingRight().Feels(Feeling.Happy),
            .. done ? InRows(4, 2, 360, 500, 230, 80).Select((at, i) => Pic("📌", at.X, at.Y, 130).Comes(i * .15f)) : [], done ? Pic("📌", -250, -60, 170).Comes(.7f) : null,
        ]),
        new("Is the camera on? Shh! Three, two, one! It's the …", "start", "poster, end", "Start! Stop! The horse is too fast for the camera.", new(Place.Farm), done =>
        [
            Friend("zarir", done ? -700 : -420, Pose.RideAHorse, 1.05f).Walks(done ? 60 : -420, .1f), done ? Pic("💨", -640, -190, 330).Comes(.4f) : null,
            Friend("mouse", done ? 480 : 160, done ? Pose.Jump : Pose.Hold, 1.1f, holds: "🎬").Feels(done ? Feeling.Surprised : Feeling.Happy),
            done ? null : AsOne(Stroke("M 0 0 L -110 330 M 0 0 L 110 330 M 0 0 L 0 340", 20, "#3B2F55").At(400, -30), Pic("🎥", 400, 60, 330)),
        ]),
        new("Two actors, a castle and bright lights! They're making a …", "film", "cartoon, poster", "A film! And now the horse wants to hold the camera.", new(Place.Castle, Mood.Night), done =>
        [
            // Lamps, as wherever a film is made.
            Spotlight(-440, 760), Spotlight(220, 700),
            done ? Friend("zarir", 180, Pose.Dance, 1.1f) : Friend("zarir", -400, Pose.Cheer, 1.1f),
            done ? Friend("🐎", -480, Pose.Hold, .95f, holds: "🎥") : Friend("fox", 180, Pose.Explain, 1.1f),
        ]),
        new("Jun draws a mouse a hundred times, and it runs. That's a …", "cartoon", "film, poster", "A cartoon! Help, the mouse has run off the paper!", new(Place.Classroom), done =>
        [
            Friend("jun", -660, done ? Pose.Shoulders : Pose.Hold, 1.1f, holds: done ? null : "🖍️").Feels(done ? Feeling.Surprised : Feeling.Happy), Panel("paper", -130, 110, 620, 640, "#FFFBEF"),
            done ? Pic(DrawnMouse, -130, 110, 480).Floating().Moves(420, 60, .1f, 1).Grows(1.3f, .1f, 1) : Pic(DrawnMouse, -130, 110, 480),
        ]),
        new("The sun is going down. Now we read: The …", "end", "start, poster", "The End! Even the horse is crying.", new(Place.Hills, Mood.Evening), done =>
        [
            // Half of the sun has gone behind the hill.
            Glow(250, 0), Oval(250, -40, 660, 660, "#FFF0A8", "#FF9A4C"), Horizon("#8FA052", "#4E6B3C"),
            done ? AsOne(Oval(-535, -375, 800, 130, "#BDEBFF", "#6FC3F2"), Friend("🐎", -540, Pose.Stand, 1.02f).Feels(Feeling.Sad),
                Stroke("M 0 0 Q -110 20 -130 610", 44, "#8FD8FF").At(-680, 240), Stroke("M 0 0 Q 110 20 130 610", 44, "#8FD8FF").At(-470, 240), Friend("zarir", 330, Pose.Bow, 1.05f),
                Text("The End", 170, 240, 330, 1000, color: Color.White, weight: 800).Meant().Comes(.1f))
                : Friend("zarir", -420, Pose.RideAHorse, 1.15f).FacingRight().Walks(-160, .2f),
        ]));

    /// <summary>
    /// The clock carries the joke: the five minutes promised at 8:10 are promised again at 8:20,
    /// and by 9:30 it is Jun who sends Mum to bed. Each picture is built whole and takes nothing
    /// over from the one before, so time, poses and who has the tablet must be set again in every
    /// entry.
    /// </summary>
    public Node V5()
    {
        // The clock comes first in the list, so friends are drawn over it where they meet. Its
        // place and the zoom are fixed here to keep it from jumping between pictures. Where a line
        // speaks a time, the numbers must agree with it: "eight fifteen" goes with Room(8, 15).
        static Node Room(int hour, int minute, params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, 1.5f, 0, 60, [DigitalClock(hour, minute, 640, 350, 460), .. with]);
        // Jun with the tablet in his hands, for the pictures up to 8:25. From 9:00 Mum has it
        // through Gets(Tablet, 0), so Jun is built directly with Friend there; this helper would
        // put a second tablet in the room.
        static Node Jun(float x) => Friend("jun", x, Pose.SitOnTheGround, 1.4f, Feet, Tablet);
        // The first view stands without a line, then come speaker, line and picture in the order
        // of telling. A mood can follow the speaker's name, as in "jun shy". Two close-ups go
        // round Room and so show no clock: first Jun, later Mum, both in Pose.Hold at size 1.7
        // with the same tablet, which is what makes the swap plain.
        return TalkInPictures(
            View(Place.Bedroom, Mood.Night, 1.5f, 0, 60, Friend("mum", -160, Pose.SleepInBed, 1.35f, Feet), Pic(Tablet, -420, 110, 330).Turned(10), Friend("jun", 640, Pose.Hush, 1.15f, Feet).Wears(Clothes.Pyjamas)),
            ("mum", "Jun, when does your cartoon end?", Room(8, 10, Friend("mum", -560, Pose.Ask, 1.25f, Feet), Jun(300))),
            ("jun", "In five minutes, Mum.", View(Place.Bedroom, Mood.Night, 2, 0, 60, Friend("jun", -60, Pose.Hold, 1.7f, Feet - 130, Tablet).Meant())),
            ("mum", "It's eight fifteen. When does it end now?", Room(8, 15, Friend("mum", -460, Pose.PointUp, 1.3f, Feet), Jun(300))),
            ("jun shy", "In five minutes …", Room(8, 20, Friend("mum", -560, Pose.Shrug, 1.25f, Feet), Jun(240).Feels(Feeling.Shy))),
            ("mum", "All right. Then let's watch it together.", Room(8, 25, Friend("mum", -260, Pose.SitOnTheGround, 1.3f, Feet), Jun(300))),
            ("jun tired", "Mum, it's nine o'clock. Turn it off, please.", Room(9, 0, Friend("mum", -300, Pose.SitOnTheGround, 1.3f, Feet).Gets(Tablet, 0).Feels(Feeling.Happy), Friend("jun", 330, Pose.WakeUp, 1.25f, Feet))),
            ("mum happy", "One minute! It's so funny!", View(Place.Bedroom, Mood.Night, 2.2f, 0, 60, Friend("mum", -60, Pose.Hold, 1.7f, Feet - 130, Tablet).Feels(Feeling.Laughs).Meant())),
            ("jun", "Bedtime, Mum!", Room(9, 30, Friend("jun", -420, Pose.Refuse, 1.4f, Feet), Friend("mum", 330, Pose.Shrug, 1.2f, Feet).Wears(Clothes.Pyjamas), Pic("slippers", -20, -330, 230))));
    }

    /// <summary>
    /// Time runs along with the text: Rows shows 7:45, then 8:00 and 8:30, all before the sung end
    /// at ten past nine. Feathers fans one path three ways, since 38 - i * 38 turns the pink one by
    /// 38, the blue one by 0 and the yellow one by -38. The path starts at 0 0, so that point is
    /// the foot they share.
    /// </summary>
    public Node V6()
    {
        // Three of them, in pink, blue and yellow.
        static Node Feathers(float x, float y, float size) => Group("feathers", x, y, 0, 0, new Color[] { "#FF8FC4", "#6FB7FF", "#FFD34D" }.Select((colour, i) =>
            Cut("M 0 0 C -70 -60 -60 -190 0 -250 C 60 -190 70 -60 0 0 Z", 14, colour, colour.Darker(.15f)).Turned(38 - i * 38))).Sized(size);
        // He comes without his hat, which the pictures add at the same x: for size .95 the
        // feathers go at y 285 and the hat at y 205. Moving him therefore means changing three x
        // values, and another size needs new heights.
        static Node Neighbour(float x, float size) => Friend("🧔🏻‍♂️", x, Pose.Sit, size, Feet);
        // Order matters in the fourth picture: Pip first, then the row of seats, then the
        // neighbour, so that each covers what is behind it. Feathers stand before the hat in the
        // list, so the hat hides their lower ends. The last picture repeats both much larger,
        // feathers at 2.4 instead of .8 and the hat at 760 instead of 345, to block the view.
        return Song("pip", "alley",
            ("The film starts at seven forty-five,", Rows(7, 45, Friend("pip", -360, Pose.Hold, 1.5f, Feet, "🎟️"), Friend("bear", 330, Pose.Clap, 1.25f, Feet))),
            ("With a dog who can cook and a cat who can drive!", Shown(all, Box(0, 0, 1800, 900, 0, "#CFF0FF", "#8FDB78"), Friend("🐶", -380, Pose.Cook, 1.15f, -330).Meant(), Friend("🐱", 380, Pose.Drive, 1.15f, -330).Meant())),
            ("The poster is yellow, the curtain is red,", View(Place.Theatre, 1.3f, 0, 60, Velvet("#E5484D").At(0, -60), Sheet(-380, 40, 1.6f), Friend("pip", 60, Pose.Run, 1.5f, Feet).FacingRight().Walks(480, .4f))),
            ("The man in front has a hat on his head!", Rows(8, 0, Friend("pip", -130, Pose.Sit, 1.3f, -230).Feels(Feeling.Surprised).Meant(), AsOne(SideBySide(6, 350).Select(x => Seat(x, -430, 1))), Neighbour(200, .95f), Feathers(200, 285, .8f), Pic("🎩", 200, 205, 345))),
            ("When does it end? At ten past nine!", Rows(8, 30, Neighbour(-480, .95f).Feels(Feeling.Asleep), Feathers(-480, 285, .8f), Pic("🎩", -480, 205, 345), Friend("pip", 200, Pose.PointUp, 1.5f, Feet).FacingRight())),
            ("All I see is feathers, but they are fine!", Shown([], Rider(), Feathers(60, 40, 2.4f).Wobbles(5, .2f).Wobbles(5, 1), Pic("🎩", 60, -230, 760))));
    }

    // With each letter something comes into the film, and then the sun goes down.
    public Node V7() => InLargeLetters(SpellThem(
        (Taught("film", "A horse, a hat and a friend. What a film!", "What do we watch in the dark? Write it!"), "ao"),
        (Taught("end", "The end! Goodbye, cowboys.", "Now write the last word of every story."), "ms")))
        .AndThere(
            (OnScreen(Mood.Day, Pic("🌵", 800, 40, 400), WithEachQuestion(AsOne(), AsOne(), Rides("fox", 330, "farmer's hat"))),
                Spelled(-300, WithEachQuestion(Friend("zarir", 0, Pose.Shrug, .95f, 0), Friend("zarir", 0, Pose.RideAHorse, .9f, 0), Friend("zarir", 0, Pose.RideAHorse, .9f, 0, wears: "farmer's hat"))),
                Shown(all, Landscape(Place.Desert, 1.1f, 0, 30), Friend("zarir", -330, Pose.RideAHorse, 1.15f, -330, wears: "farmer's hat").Meant().Walks(-430, .1f), Friend("fox", 360, Pose.RideAHorse, 1.15f, -330, wears: "farmer's hat").Meant())),
            (OnScreen(Mood.Evening, WithEachQuestion(SideBySide(3, 130).Select(x => Sun(120 - x))), Horizon("#F0A468", "#CF7A45"), Pic("🌵", 760, 20, 330)),
                Spelled(-330, WithEachQuestion(Friend("zarir", 0, Pose.RideAHorse, .9f, 0), Friend("zarir", 0, Pose.Wave, .9f, 0), Friend("zarir", 0, Pose.Bow, .9f, 0))),
                Shown(["🦊"], TheEnd())));

    /// <summary>
    /// Changes the tree it is given and hands back the same node, so V7 can go on with AndThere.
    /// Because it runs first, the pictures added by AndThere keep their sizes. It multiplies and
    /// does not set: a second call would leave a letter at 2.25 times its size instead of 1.5.
    /// </summary>
    static Node InLargeLetters(Node spelling)
    {
        // Length == 1 picks out the single letters and leaves longer texts as they are. The walk
        // changes only FontSize and removes no node, so it needs no copy of the list, unlike
        // BareClock.
        foreach (var letter in spelling.AllBelow<Label>().Where(label => label.Text.Length == 1)) letter.FontSize *= 1.5f;
        // Zip pairs the stages in child order with the two factors: the first gets 1.1, the second
        // 1.2, and a third would stay as it is, because Zip stops at the shorter side. A further
        // word in V7 needs a further factor here. X is multiplied like Zoom, so a row at 100 moves
        // to 110 or 120 and keeps its layout, while Y only drops by 10.
        foreach (var (stage, size) in spelling.Children.Where(stage => stage.Get<SpellPart>() is not null).Zip([1.1f, 1.2f]))
            foreach (var row in new[] { stage["places"], stage["cards"] })
                (row.Zoom, row.Position) = (size, new(row.Position.X * size, row.Position.Y - 10));
        return spelling;
    }

    /// <summary>Gentle hills from one side to the other.</summary>
    static Node Horizon(Color top, Color below) => Cut("M -1500 60 Q -700 -70 -200 20 T 560 10 T 1500 40 V 700 H -1500 Z", 0, top, below);

    /// <summary>
    /// V7 puts this third in WithEachQuestion, behind two empty AsOne() pieces that hold the first
    /// two places, so Fox joins only with the third.
    /// </summary>
    static Node Rides(string who, float x, Sprite hat) => Friend(who, x, Pose.RideAHorse, 1, BehindLetters, wears: hat).Meant();

    /// <summary>
    /// V7 passes 120 - x, so a larger x gives a lower sun. At y 120 the disc reaches from -90 to
    /// 330. The Horizon is listed after the suns and covers whatever has sunk behind it.
    /// </summary>
    static Node Sun(float y) => Oval(330, y, 420, 420, "#FFF0A8", "#FF9A4C");

    // The film is as wide as the stage, and the letters stand in its sand.
    static Node OnScreen(Mood hour, params IEnumerable<IPiece?> film) => WithLetters(new(Place.Desert, hour), film);

    // Ten things between the ticket and the last picture.
    public Node V8()
    {
        // Each time another film, and another end.
        static Node Thing(string name, float x, bool second)
        {
            // Only film, cartoon and end look at second. In the popcorn question film is the
            // diver; in the last question, asked with second: true, it is the pirates. "quarter
            // to" has no arm and gets its 7:45 clock from the default, and so would any new or
            // misspelt name, so a new choice needs an arm of its own. Names of painted pictures
            // must match those in Paint letter by letter.
            Sprite look = name switch
            {
                "film" => second ? "film about pirates" : "film about a diver",
                "cartoon" => second ? "drawn bus on the screen" : "drawn rocket on the screen",
                "start" => "three in a ring",
                "end" => second ? "end with a bow" : "end with a sunset",
                "poster" => Poster,
                "ticket" => "🎟️",
                "popcorn" => "🍿",
                "seat" => Dyed("💺", "#E5484D"),
                "cinema" => "cinema",
                "quarter past" => "clock 7:15",
                "half past" => "clock 7:30",
                "o'clock" => "clock 7:00",
                "shop" => "🏪",
                "school" => "🏫",
                "house" => "🏠",
                _ => "clock 7:45",
            };
            // The name is both the key of the spot and the word written on its panel, so it can't
            // be changed for display alone. The spot reaches from y -340 to 260. The picture ends
            // at -195 and the panel begins at -205, so both fit inside with 10 between them.
            return Spot(name, x, -40, 455, 600, AsOne(Pic(look, x, 30, 450), Panel("name", x, -260, 420, 110, Color.White, Text(name, 68, 0, 0, 400, weight: 800))), []);
        }

        // The wall comes first and so lies behind the choices; null means no wall. Zip hands each
        // name one of four places, so a fifth name would be dropped without an error. The answer
        // must be spelled exactly like one of the four. The 462 here and the spot width of 455 in
        // Thing belong together: wider spots would need wider spacing.
        static QuestionPage Asked(Backdrop place, float zoom, Node? wall, string line, string answer, string reply, string[] four, Node then, bool second = false) =>
            new QuestionPage(line, answer, View(place, zoom, 0, 60, [wall, .. four.Zip(SideBySide(4, 462), (name, x) => Thing(name, x, second))]), reply).Then(then);

        // Calls that change only the size name it, as for Fox with size: 1.3f, and so keep the
        // sitting pose.
        static Node Sits(string who, float x, Pose pose = Pose.Sit, float size = 1.15f) => Friend(who, x, pose, size, Feet);
        // Two questions pass second: true, so that the poster question shows the end with a bow,
        // and the last one the drawn bus and the pirates. The closing view is an argument of
        // WithCounter and not a question. Its white box is 1120 by 800 and the masked group on it
        // 1070 by 750 around the same centre, which leaves a rim of 25 on all sides; move or
        // resize the two together.
        return WithCounter(AskOnPages(Place.Street, "bear",
            Asked(new(Place.Street, Mood.Evening), 1.5f, Front("#5B8FD8"), "Show it at the door, or you can't go in!", "ticket", "Good evening! This way, please.", ["popcorn", "ticket", "seat", "poster"],
                View(Place.Street, Mood.Evening, 1.3f, 0, 60, CinemaFront(-430), Friend("owl", 330, Pose.Bow, 1.45f, Feet), Pic("🎟️", 640, 130, 360).Turned(14))),
            Asked(new(Place.Market, Mood.Evening), 1.5f, null, "Pop, pop! It was corn.", "popcorn", "Fox has taken the biggest bag.", ["popcorn", "cinema", "ticket", "film"],
                View(Place.Market, Mood.Evening, 1.6f, 0, 60, Friend("fox", 0, Pose.Cheer, 1.1f, -170).Floating().Meant(), Pic("🍿", 0, -190, 800).Floating(), Pic("🌽", -560, -190, 420), Friend("mouse", 600, Pose.Shrug, 1.2f, Feet))),
            Asked(new(Place.Theatre, Mood.Night), 1.7f, InTheDark(), "Row five, number nine: sit down on it.", "seat", "And he's asleep already.", ["film", "cinema", "seat", "popcorn"],
                Rows(7, 30, Sits("fox", -60, size: 1.3f).Feels(Feeling.Asleep), Pic("💤", 230, 330, 230), Sits("panda", -640, Pose.Hush), Sits("pip", 600, Pose.Laugh))),
            Asked(new(Place.Desert, Mood.Evening), 1.3f, null, "The hero is waving, and the lights are coming on.", "end", "Goodbye, cowboy!", ["start", "end", "cartoon", "poster"],
                Shown(all, Box(0, 0, 1800, 900, 0, "#FF9A6B", "#FFD98A"), Oval(330, -170, 620, 620, "#FFF0A8", "#FFB84C"), Box(0, -340, 1800, 260, 0, "#C77B45", "#A55E31"),
                    Friend("🐎", -490, Pose.Stand, .96f, -300).FacingRight().Meant(), Friend("zarir", -10, Pose.Wave, 1.12f, -330).Meant(),
                    Text("The End", 140, 500, 170, 700, color: Color.White, weight: 800).Meant())),
            Asked(new(Place.Street, Mood.Evening), 1.3f, null, "Which building has a big screen and red seats?", "cinema", "Hurry, the queue is long!", ["house", "school", "cinema", "shop"],
                View(Place.Street, Mood.Evening, 1.3f, 0, 60, CinemaFront(-560), Friend("bear", -20, Pose.Stand, 1.1f, Feet), Friend("panda", 270, Pose.Stand, 1.05f, Feet), Friend("rabbit", 530, Pose.Stand, 1.05f, Feet), Friend("mouse", 760, Pose.Head, 1, Feet))),
            Asked(new(Place.LivingRoom, Mood.Evening), 1.3f, null, "Somebody has drawn a mouse, and now it's flying a rocket.", "cartoon", "Bring some cheese from the moon!", ["cartoon", "film", "poster", "end"],
                Shown(all, Landscape(Place.Space), Pic("🧀", 500, 130, 430), Group("flies", -480, -60, 0, 0, Pic("🚀", 0, 0, 620), Pic(DrawnMouse, -40, 60, 300)).Moves(-160, 60, .1f, 1.6f))),
            Asked(new(Place.Station, Mood.Evening), 1.5f, null, "Seven fifteen, in other words …", "quarter past", "A quarter past seven! Thirty minutes to go.", ["half past", "quarter to", "quarter past", "o'clock"],
                View(Place.Street, Mood.Evening, 1.6f, Pic("clock 7:15", -330, 60, 800), Friend("bear", 430, Pose.SitOnTheGround, 1.35f, Feet).Feels(Feeling.Bored), Popcorn(800, 260))),
            Asked(new(Place.Street, Mood.Evening), 1.3f, Front("#4FA8A0"), "Fox was behind it, and read the wrong time.", "poster", "A quarter past four? Oh, Fox!", ["ticket", "poster", "end", "start"],
                View(Place.Street, Mood.Evening, 1.9f, FromBehind(Sheet(-260, 40, 1.7f)), Friend("fox", 430, Pose.Think, 1.35f, Feet)), second: true),
            Asked(new(Place.Theatre, Mood.Night), 1.7f, InTheDark(), "The lights go out, the curtain opens, and the story begins.", "start", "It's starting. Shh!", ["end", "popcorn", "start", "ticket"],
                Beside(true, Text("3", 420, 720, 20, 400, weight: 800), Sits("bear", -720, Pose.Sit, 1.2f).FacingRight(), Sits("pip", -200, Pose.Hush, 1.4f).FacingRight())),
            Asked(new(Place.Meadow, Mood.Evening), 1.7f, null, "There are actors in it, and a camera films them.", "film", "The horse wants to see it, too.", ["cartoon", "film", "poster", "seat"],
                Rows(8, 0, Sits("mouse", -640, Pose.Shrug, 1.1f), Friend("🐎", -60, Pose.Sit, 1.2f, Feet), Sits("fox", 560, Pose.Laugh, 1)), second: true)),
            // One Fox is on the screen, and one before it.
            View(Place.Theatre, Mood.Night, 1.6f, 0, 60, Box(0, 110, 1980, 900, 0, "#3A2A55", "#241C3D"), AsOne(new[] { -880f, -330 }.Select(x => AsOne(Box(x, 110, 150, 900, 30, "#4C3870", "#2C2148"), Lamp(x, 250)))),
                Cut("M -1000 -500 L -185 -510 V 290 L -1000 -440 Z", 0, "#FFF3C050", "#FFF3C018"), Box(375, 110, 1120, 800, 34, "#F2F7FF"),
                Group("screen", 375, 110, 1070, 750, new Shape { Color = "#FFD84F", Radius = 20, Touchable = false }, new Mask { Radius = 20 }, Asleep(20, .95f, -340).Meant(), Pic("🍿", -330, -170, 370)),
                Seat(-560, -190, 1.2f), Asleep(-560, 1.1f), Friend("pip", 760, Pose.Laugh, 1.15f, Feet))).Ends("pip", "Look, it's Fox again! And where's the real one? Asleep!");
    }
}
