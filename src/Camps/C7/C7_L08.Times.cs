/*
 * Makes pages V3 to V8 of a lesson about the cinema and the clock, each a Node put together from
 * pictures, friends and speech. V3 turns a table of films into the lists of a C7_L08_V3, which
 * reads them by question number while number cards rebuild each time. V4 draws its scenes through
 * functions of done, so one function gives the picture before and after the answer. V5 and V6 pair
 * lines with pictures, V7 spells words before a cinema screen, and V8 offers three things on each
 * page. The pages share drawing helpers but hand no data to one another.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Times that were blown away, a house full of films, and a mother who can't stop.
public sealed partial class C7_L08
{
    // Each film has its screen, and beside it the clock that has lost its numbers.
    public Node V3()
    {
        // What a caller adds comes after the sky and the sun, and so lies in front, in the order
        // given. The whale's film needs this: its water box follows the whale and hides it below
        // -280 + 130 = -150, so the whale rises out of the sea with each step. The sky is 1300 ×
        // 700 on a screen of 1034 × 640, which leaves no bare edge.
        static Node Sea(params IEnumerable<IPiece?> with) => AsOne([Box(0, 0, 1300, 700, 0, "#BFE9FF", "#4FA3D8"), Pic("☁️", -380, 200, 260).Floating(), Pic("🌞", 430, 190, 210).Floating(), Pic("⛵", 430, -70, 230).Floating(), .. with]);
        static Node Meadow(params IEnumerable<IPiece?> with) => AsOne([Box(0, 0, 1300, 700, 0, "#CFF0FF"), Box(0, -240, 1300, 240, 0, "#8FDB78", "#5DB050"),
            Pic("☁️", -300, 200, 280).Floating(), Pic("🌳", 420, 30, 420).Floating(), Pic("🌷", -500, -120, 150).Floating(), .. with]);
        // The group starts at 0,0 while who keeps its own place inside, so a step shifts the whole
        // group by just that much. V3 looks for the name "goes" first, and a film without it has
        // to hold a node called "pushes".
        static Node Goes(Node who) => Group("goes", 0, 0, 0, 0, who);
        static Node Snail(string who, float x, float y) => Friend(who, x, size: .8f, y: y).FacingRight().Meant();
        (string Line, string Answer, string Reply, string Wrong, string What, Node Film, Node Then)[] films =
        [
            ("The whale film starts at seven forty-five.", "7,4,5", "Seven forty-five. Bring a towel!", "Seven … forty … five.", "starts",
                Sea(Goes(Pic("🐳", 0, -110, 520).Floating()), Box(0, -280, 1300, 260, 0, "#3F93CC")), Sea(Pic("🐳", 60, -60, 560).Floating().Moves(60, 60, .1f, .6f), Box(0, -280, 1300, 260, 0, "#3F93CC"),
                    // It splashes whoever sits in front.
                    Pic("🌊", -330, -130, 330).Floating().Comes(.3f).Moves(-430, -210, .5f, .4f), Pic("💦", -440, -90, 190).Floating().Comes(.8f))),
            ("The cartoon starts at three fifteen.", "3,1,5", "That's a quarter past three.", "Three … fifteen.", "starts", Drawing(-60, -60).Sized(.85f), Drawing(-60, 90).Sized(.85f)),
            ("It ends at four fifty.", "4,5,0", "That's ten to five. Two bags are enough!", "Four … fifty.", "ends",
                AsOne(Box(0, 0, 1300, 700, 0, "#FFF7DC"), Goes(Pic(DrawnMouse, -200, 0, 520).Floating())),
                AsOne(Box(0, 0, 1300, 700, 0, "#FFF7DC"), Text("The End", 190, 0, 130, 900, color: Color.Red, weight: 800).Meant(), Pic(DrawnMouse, 0, -140, 330).Floating().Wobbles(12, .1f))),
            ("The film about snails starts at six twenty.", "6,2,0", "They come at noon to be on time.", "Six … twenty.", "starts",
                Meadow(Goes(Snail("snail", -330, -250))),
                Meadow(Box(-330, 60, 520, 560, 0, "#D8465C", "#A92F47"), Box(-330, -30, 300, 380, 20, "#5A3F86", "#2E2050"), Pic("clock 12:00", 330, 170, 270).Floating(),
                    Snail("snail", -200, -240).Feels(Feeling.Asleep), Snail("snail", 180, -270).Feels(Feeling.Asleep), Pic("💤", 20, 120, 150).Floating().Comes(.4f))),
            ("The long film ends at ten thirty.", "1,0,3,0", "Half past ten! Good night, everybody.", "First ten. That's two cards.", "ends",
                AsOne(Box(0, 0, 1300, 700, 0, "#3A2F66"), Goes(Pic("🌙", 330, -60, 200).Floating()), Friend("bear", -130, Pose.Read, .85f, -270).Meant()),
                AsOne(Box(0, 0, 1300, 700, 0, "#3A2F66"), Pic("🌙", 300, 150, 200).Floating(), Friend("bear", -60, Pose.SleepInBed, 1, -240).Meant())),
        ];
        // The first film shows one of these heads and the fifth shows all five. Take stops at the
        // end of the array, so a sixth film would still show five. IndexOf compares the tuples by
        // value and gives the first match.
        Sprite[] guests = ["🐻", "🐰", "🐼", "🐭", "🦊"];
        var digits = Enumerable.Range(0, 10).Select(i => $"{i}").ToArray();
        // Question 0 is the opening and question 3 the fox, so films 0 and 1 are questions 1 and
        // 2, and films 2 to 4 are questions 4 to 6. problems, goers, steps and itemsList are all
        // read with that number and must keep the same order. The cards stand from -4.5 × 188 =
        // -846 to 846, with 6 between them.
        var part = new C7_L08_V3
        {
            cards = [.. digits.Select(d => new Card { _identifier = d })],
            cardTransList = [.. digits.Select((d, i) => WordCard(d, 182, 150, (i - 4.5f) * 188, -340))],
            problems =
            [
                Ask("Look at the board! The wind blew all the times away. Help me!"),
                .. films[..2].Select(Asked),
                "fox".Asks("And when does it end? I want to buy two bags of popcorn.", ""),
                .. films[2..].Select(Asked),
            ],
        };
        // With each number the film goes on.
        Node[] goers = [.. films.Select(film => film.Film.Child("goes") ?? film.Film["pushes"])];
        part.goers = [null, .. goers[..2], null, .. goers[2..]];
        // Written by hand, with one entry for each question, so a new film needs its own here. A
        // step follows each right card but the last: the whale rises 2 × 70 = 140, and the moon,
        // whose film asks for four pieces, rises 3 × 80 = 240.
        part.steps = [default, new(0, 70), new(110, 0), default, new(130, 0), new(170, 0), new(0, 80)];
        // Places counts from the right: the last piece stands at 800, or at 850 if the answer has
        // more than five characters, each earlier one 134 further left, and those before the colon
        // another 60. "7,4,5" gives 472, 666 and 800, and "1,0,3,0" gives 388, 522, 716 and 850.
        // The colon stands 97 before the last pair, in the middle of the gap: 569 between 472 and
        // 666.
        Node[][] times = [.. films.Select(film => Places(film.Answer).Select(x => Later(Digit(x))).ToArray())];
        // ClickRightCharacter finds the ending by the names "screen" and "then", and skips it
        // silently if either is missing. The digits come after the flat places in the list, or the
        // places would cover them.
        Node[] shows = [.. films.Zip(times, (film, time) => Later(new Node("film") { With =
        {
            Group("screen", -330, 110, 1034, 640, new Shape { Color = Color.White, Radius = 26, Touchable = false }, new Mask { Radius = 26 }, film.Film, Later("then", AsOne(new Instead { of = film.Film }, film.Then))).Sized(1.18f),
            Text(film.What, 100, 610, 340, 600, color: Color.White, weight: 800),
            Panel("clock", 610, 130, 640, 310, Color.Ink),
            // Lamps run round it, as on the front of a cinema.
            AsOne(SideBySide(9, 74).SelectMany(x => new[] { 262f, -2 }.Select(y => Oval(610 + x, y, 26, 26, "#FFF6C9", "#FFC93C")))),
            Text(":", 190, Places(film.Answer)[^2] - 97, 140, 46, color: "#7FE3F0", weight: 800),
            AsOne(Places(film.Answer).Select(x => Flat("place", x, 130, 118, 210, "#3E5580", 20))),
            time,
            // With each film one more looks on.
            AsOne(guests.Take(1 + Array.IndexOf(films, film)).Select((head, i) => Group("head", -850 + i * 260, -205, 240, 240, new Picture(head) { Color = "#0E0920", Touchable = false }))),
        } }.Fill()))];
        // The same nodes as in shows, in film order, because TellQuestion finds its first place by
        // adding up the pieces of the questions before. Four films of three pieces come before ten
        // thirty, so its places are 12 to 15. Lacks reports it when there are fewer places than
        // pieces.
        part.rightItemsList = [.. times.SelectMany(time => time)];
        // ShowOnly picks from this list by question number, so the fox must stand at index 3. In
        // the wind, i * .3f sends the three numbers off one after another, at .4, .7 and 1.
        part.itemsList =
        [
            new Node("wind") { With =
            {
                Friend("owl", -640, Pose.Head, 1.25f, -270).Meant(), Panel("clock", 160, 130, 900, 420, Color.Ink), Text(":", 230, 160, 140, 60, color: "#7FE3F0", weight: 800),
                AsOne(new[] { "7", "4", "5" }.Select((d, i) => Text(d, 260, -60 + i * 190, 130, 180, color: "#FFE08A",
                    weight: 800).Moves(600 + i * 160, 420 - i * 130, .4f + i * .3f, 1.6f).Turns(200, .4f + i * .3f, 1.6f))),
                Pic("💨", -300, 120, 360).Floating().Moves(330, 200, .2f, 2),
            } }.Fill(),
            .. shows[..2],
            Later(new Node("fox") { With = { Friend("fox", -120, Pose.Ask, 1.2f, -270).Feels(Feeling.Worried).Meant(), Pic("🍿", -600, -50, 460), Pic("🍿", 420, -50, 460) } }.Fill()),
            .. shows[2..],
        ];
        // The house front and the pavement come first, so films and cards lie before them. The
        // pavement reaches from -560 to -190 and the cards from -415 to -265, so they rest on it
        // whole.
        return On(Place.Theatre, Scene(part, [
            new Approach { Enough = 0 },
            // The front of the cinema, with lamps along its roof, and the pavement.
            Box(0, 190, 1960, 780, 0, "#D8465C", "#A92F47"), AsOne(SideBySide(15, 130).Select(x => Oval(x, 508, 40, 40, "#FFF6C9", "#FFC93C"))), Box(0, -375, 1960, 370, 0, "#D9DFEA", "#B4BDCE"),
            .. part.itemsList, .. part.cardTransList]));

        // The tuple is matched by position and not by name, so its first four parts must keep
        // their order.
        static Question Asked((string Line, string Answer, string Reply, string Wrong, string, Node, Node) film) => Ask(film.Line, film.Answer, film.Wrong).Reply(film.Reply);

        // Hours stand before the colon, and always two numbers behind it.
        static float[] Places(string answer) => [.. answer.Split(',').Reverse().Select((_, i) => 850 - (answer.Length > 5 ? 0 : 50) - i * 134 - (i > 1 ? 60 : 0f)).Reverse()];

        // The label is empty until ClickRightCharacter writes the clicked digit into it and hides
        // "blink" by name. Its height and size are those of the flat "place" under it, so the two
        // must be changed together.
        static Node Digit(float x) => Text("", 190, x, 130, 118, 210, "#FFE08A", weight: 800).With(Flat("blink", 0, -80, 90, 16, Color.Yellow, 8));
    }

    // Now they make a film themselves.
    public Node V4() => MissingWords.Ask(new NamedHere(), Place.Street,
        new("Mei has painted it, and Bear needs four pins. It's the new …", "poster", "cartoon, end", "The poster is on the wall. And so is Bear!", new(Place.Street), done =>
        [
            Box(20, 60, 1160, 960, 16, "#D8465C", "#A92F47"), Sheet(230, 80, 1.05f), Friend("mei", -720, done ? Pose.Laugh : Pose.Hold, 1, holds: done ? null : "🖌️"),
            Friend("bear", -270, done ? Pose.Shoulders : Pose.Point, 1.25f).FacingRight().Feels(done ? Feeling.Surprised : Feeling.Happy),
            .. done ? InRows(4, 2, 360, 500, 230, 80).Select((at, i) => Pic("📌", at.X, at.Y, 130).Floating().Comes(i * .15f)) : [], done ? Pic("📌", -250, -90, 190).Floating().Comes(.7f) : null,
        ]),
        new("Is the camera on? Shh! Three, two, one! It's the …", "start", "poster, end", "Start! Stop! The horse is too fast for the camera.", new(Place.Farm), done =>
        [
            Friend("zarir", done ? -700 : -420, Pose.RideAHorse, 1.05f).Walks(done ? 60 : -420, .1f), done ? Pic("💨", -640, -190, 330).Floating().Comes(.4f) : null,
            Friend("mouse", done ? 480 : 160, done ? Pose.Jump : Pose.Hold, 1.1f, holds: "🎬").Feels(done ? Feeling.Surprised : Feeling.Happy),
            done ? null : AsOne(Stroke("M 0 0 L -110 330 M 0 0 L 110 330 M 0 0 L 0 340", 20, "#3B2F55").At(400, -30), Pic("🎥", 400, 60, 330).Floating()),
        ]),
        new("Real actors, a real horse, and a camera that looks on! They make a …", "film", "cartoon, poster", "A film! And now the horse wants to hold the camera.", new(Place.Meadow), done =>
        [
            done ? Friend("zarir", 180, Pose.Dance, 1.1f) : Friend("zarir", -400, Pose.RideAHorse, 1.1f),
            done ? Friend("🐎", -430, Pose.Hold, 1.35f, holds: "🎥") : Friend("fox", 250, Pose.Hold, 1.1f, holds: "🎥"),
        ]),
        new("Jun draws a mouse a hundred times, and it runs. That's a …", "cartoon", "film, start", "A cartoon! Help, the mouse has run off the paper!", new(Place.Classroom), done =>
        [
            Friend("jun", -660, done ? Pose.Shoulders : Pose.Hold, 1.1f, holds: done ? null : "🖍️").Feels(done ? Feeling.Surprised : Feeling.Happy), Panel("paper", -130, 110, 620, 640, "#FFFBEF"),
            done ? Pic(DrawnMouse, -130, 110, 480).Floating().Moves(420, 60, .1f, 1).Grows(1.3f, .1f, 1) : Pic(DrawnMouse, -130, 110, 480).Floating(),
        ]),
        new("The cowboy waves, and the sun goes down. Now we read: The …", "end", "start, poster", "The End! Even the horse is crying.", new(Place.Hills, Mood.Evening), done =>
        [
            // Half of the sun has gone behind the hill.
            Glow(250, 0), Oval(250, -40, 660, 660, "#FFF0A8", "#FF9A4C"), Cut("M -1500 60 Q -700 -70 -200 20 T 560 10 T 1500 40 V 700 H -1500 Z", 0, "#8FA052", "#4E6B3C"),
            done ? AsOne(Oval(-535, -375, 800, 130, "#BDEBFF", "#6FC3F2"), Friend("🐎", -540, Pose.Stand, 1.2f).Feels(Feeling.Sad),
                Stroke("M 0 0 Q -110 20 -130 610", 44, "#8FD8FF").At(-680, 240), Stroke("M 0 0 Q 110 20 130 610", 44, "#8FD8FF").At(-470, 240), Friend("zarir", 330, Pose.Bow, 1.05f),
                Text("The End", 170, 240, 330, 1000, color: Color.White, weight: 800).Meant().Comes(.1f))
                : Friend("zarir", -420, Pose.RideAHorse, 1.15f).FacingRight().Walks(-160, .2f),
        ]));

    /// <summary>
    /// The joke is that the two change parts at nine: until then Jun holds the phone and puts off
    /// the end, then his mother gets it and he wants to sleep. Her close-up repeats his, with the
    /// same pose, size and Tablet, so a change to one belongs in the other.
    /// </summary>
    public Node V5()
    {
        // Place, mood, zoom and shift are the same in each call, so the room stands still while
        // the clock moves on. The clock is set apart from the speech: five minutes from 8:10 lead
        // to 8:15, which the next line says aloud, so words and numbers must be changed together.
        static Node Room(int hour, int minute, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, [DigitalClock(hour, minute, 640, 350, 460), .. with]);
        // He holds the phone in every picture made here. From nine o'clock on he has given it
        // away, so those pictures call Friend directly.
        static Node Jun(float x, Pose pose = Pose.SitOnTheGround) => Friend("jun", x, pose, 1.4f, Feet, "📱");
        return TalkInPictures(
            View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, Friend("jun", -60, Pose.SleepInBed, 1.3f, Feet), Pic("📱", 600, 60, 330).Floating(), Friend("mum", 640, Pose.Laugh, .95f, Feet)),
            ("mum", "Jun, when does your cartoon end?", Room(8, 10, Friend("mum", -560, Pose.Ask, 1.25f, Feet), Jun(300))),
            ("jun", "In five minutes, Mum.", View(new(Place.Bedroom, Mood.Night), 2, 0, 60, Friend("jun", -60, Pose.Hold, 1.7f, Feet - 130, Tablet).Meant())),
            ("mum", "It's eight fifteen. When does it end now?", Room(8, 15, Friend("mum", -460, Pose.PointUp, 1.3f, Feet), Jun(300))),
            ("jun shy", "In five minutes …", Room(8, 20, Friend("mum", -560, Pose.Shrug, 1.25f, Feet), Jun(240).Feels(Feeling.Shy))),
            ("mum", "All right. Then let's watch it together.", Room(8, 25, Friend("mum", -260, Pose.SitOnTheGround, 1.3f, Feet), Jun(300))),
            ("jun tired", "Mum, it's nine o'clock. Turn it off, please.", Room(9, 0, Friend("mum", -300, Pose.SitOnTheGround, 1.3f, Feet).Gets("📱", 0).Feels(Feeling.Happy), Friend("jun", 330, Pose.WakeUp, 1.25f, Feet))),
            ("mum happy", "One minute! It's so funny!", View(new(Place.Bedroom, Mood.Night), 2.2f, 0, 60, Friend("mum", -60, Pose.Hold, 1.7f, Feet - 130, Tablet).Feels(Feeling.Laughs).Meant())),
            ("jun", "Bedtime, Mum!", Room(9, 30, Friend("jun", -420, Pose.Refuse, 1.4f, Feet), Friend("mum", 330, Pose.Shrug, 1.2f, Feet).Wears(Clothes.Pyjamas), Pic("slippers", -20, -330, 230))));
    }

    /// <summary>
    /// Feathers turns three equal shapes by 38, 0 and -38, and as each path starts at 0,0 they open
    /// like a fan from one root. In both pictures with the neighbour they stand 80 above the hat,
    /// 285 over 205 and 130 over 50, and the hat comes after them to hide the root. Whoever moves a
    /// hat must move its feathers too.
    /// </summary>
    public Node V6()
    {
        // Three of them, in pink, blue and yellow.
        static Node Feathers(float x, float y, float size) => Group("feathers", x, y, 0, 0, new Color[] { "#FF8FC4", "#6FB7FF", "#FFD34D" }.Select((colour, i) =>
            Cut("M 0 0 C -70 -60 -60 -190 0 -250 C 60 -190 70 -60 0 0 Z", 14, colour, colour.Darker(.15f)).Turned(38 - i * 38))).Sized(size);
        static Node Neighbour(float x, float size, Pose pose = Pose.Sit) => Friend("🧔🏻‍♂️", x, pose, size, Feet);
        // Each line goes with its own picture. The hours in Rows must agree with the song: 7:45 is
        // sung, and 8:00 and 8:30 still lie before the end at ten past nine. In the last picture
        // the feathers come after Rider(), so that they cover the film.
        return Song("pip", "alley",
            ("The film starts at seven forty-five,", Rows(7, 45, Friend("pip", -360, Pose.Hold, 1.5f, Feet, "🎟️"), Friend("bear", 330, Pose.Clap, 1.25f, Feet))),
            ("With a dog who can cook and a cat who can drive!", Shown(all, Box(0, 0, 1800, 900, 0, "#CFF0FF", "#8FDB78"), Friend("🐶", -380, Pose.Cook, 1.15f, -330).Meant(), Friend("🐱", 380, Pose.Drive, 1.15f, -330).Meant())),
            ("The poster is yellow, the curtain is red,", View(new(Place.Theatre), 1.3f, 0, 60, Sheet(-380, 40, 1.6f), Friend("pip", 60, Pose.Run, 1.5f, Feet).FacingRight().Walks(480, .4f))),
            ("The man next to me has a hat on his head!", Rows(8, 0, Friend("pip", -380, Pose.Sit, 1.4f, Feet).Feels(Feeling.Surprised), Neighbour(200, .95f), Feathers(200, 285, .8f), Pic("🎩", 200, 205, 345).Floating())),
            ("When does it end? At ten past nine!", Rows(8, 30, Friend("pip", -420, Pose.Think, 1.4f, Feet), Naps("🧔🏻‍♂️", 250, 1.25f, "#5E8FE8"), Feathers(560, 130, .8f), Pic("🎩", 560, 50, 300).Floating())),
            ("All I see is feathers, but they are fine!", Shown([], Rider(), Feathers(60, 40, 2.4f).Wobbles(5, .2f).Wobbles(5, 1), Pic("🎩", 60, -230, 760).Floating())));
    }

    /// <summary>
    /// Each word brings two letters that it does not contain, "ao" for film and "ms" for end. The
    /// groups in AndThere follow the order of the words, and the last two pictures of a group have
    /// the same heads and the same film, so the film looks the same in both.
    /// </summary>
    public Node V7() => SpellThem(
        (Taught("film", "Four letters and a lot of popcorn.", $"Write what we watch in the dark: {Marked("film")}."), "ao"),
        (Taught("end", "The last word of every story.", $"Now write the last word: {Marked("end")}."), "ms"))
        .AndThere((Hall(), OnScreen(all, Rider()), Shown(all, Rider())), (Hall(), OnScreen(["🦊"], TheEnd()), Shown(["🦊"], TheEnd())));

    // It gets dark, and the screen gets larger with each letter. Heads are before it.
    static Node Hall() => WithLetters(new(Place.Theatre, Mood.Night), Box(0, 190, 1960, 760, 0, "#2E2450", "#1E1738"));

    /// <summary>
    /// At .6 a film of 1800 × 900, the size of the boxes that other pages give to Shown, becomes
    /// 1080 × 540 and just covers this screen of 1060 × 530. The mask has the radius of the shape
    /// and cuts off what sticks out. The heads come after the screen and so sit in front of it.
    /// </summary>
    static Node OnScreen(IReadOnlyList<Sprite> heads, Node film) => Spelled(0,
        Group("screen", 0, 280, 1060, 530, [new Shape { Color = "#F2F7FF", Radius = 26, Touchable = false }, new Mask { Radius = 26 }, film.Sized(.6f)]),
        Heads(heads, 270, 15, 210));

    // Ten things between the ticket and the last picture.
    public Node V8()
    {
        // Each time another film, and another end.
        static Node Thing(string name, float x, bool second)
        {
            // Five of the names have two looks, so a thing that comes back on another page can
            // look different. "quarter to" has no arm of its own and takes the last one, and a
            // misspelled name would do the same without an error, so a new name needs its own arm.
            Sprite look = name switch
            {
                "film" => second ? "film about pirates" : "film about a diver", "cartoon" => second ? "drawn bus on the screen" : "drawn rocket on the screen",
                "start" => second ? "🎬" : "three in a ring", "end" => second ? "end with a bow" : "end with a sunset", "poster" => second ? "poster in the street" : Poster,
                "ticket" => "🎟️", "popcorn" => "🍿", "seat" => Dyed("💺", "#E5484D"), "cinema" => "cinema",
                "quarter past" => "clock 7:15", "half past" => "clock 7:30", "school" => "🏫", "house" => "🏠", _ => "clock 7:45",
            };
            // One name is both the key of the spot and its caption, so it must be spelled just
            // like the answer of its page.
            return Spot(name, x, -10, 590, 690, AsOne(Pic(look, x, 50, 580), Panel("name", x, -290, 500, 116, Color.White, Text(name, 76, 0, 0, 480, weight: 800))), []);
        }

        // The length of the line picks the look of all three things. "The hero waves, and the
        // light comes on." has 39 characters, and 39 % 4 = 3 gives the end with a sunset; "Fox
        // reads it from the wrong side." has 33, and 33 % 4 = 1 gives the end with a bow.
        // Rewording a line can therefore change its pictures. wall may be null where the place
        // needs no house front.
        static QuestionPage Asked(Backdrop place, float zoom, Node? wall, string line, string answer, string reply, string[] three, Node then) =>
            new QuestionPage(line, answer, View(place, zoom, 0, 60, [wall, .. three.Zip(SideBySide(3, 605), (name, x) => Thing(name, x, line.Length % 4 < 2))]), reply).Then(then);

        static Node Sits(string who, float x, Pose pose = Pose.Sit, float size = 1.15f) => Friend(who, x, pose, size, Feet);
        // Each answer has to be one of the three names on its page. Its place among them changes
        // from one page to the next, so it can't be found by always choosing the same spot.
        return WithCounter(AskOnPages(Place.Street, "bear",
            Asked(new(Place.Street, Mood.Evening), 1.5f, Front("#5B8FD8"), "Show it at the door, or you can't go in!", "ticket", "Good evening! This way, please.", ["popcorn", "ticket", "seat"],
                Town(Mood.Evening, 1.3f, CinemaFront(-430), Friend("owl", 330, Pose.Bow, 1.45f, Feet), Pic("🎟️", 640, 130, 360).Floating().Turned(14))),
            Asked(new(Place.Market, Mood.Evening), 1.5f, null, "Pop, pop! It was corn.", "popcorn", "Fox takes the biggest bag.", ["popcorn", "poster", "ticket"],
                View(new(Place.Market, Mood.Evening), 1.6f, 0, 60, Friend("fox", 0, Pose.Cheer, 1.1f, -170).Floating().Meant(), Pic("🍿", 0, -190, 800).Floating(), Pic("🌽", -560, -190, 420), Friend("mouse", 600, Pose.Shrug, 1.2f, Feet))),
            Asked(new(Place.Theatre, Mood.Night), 1.7f, InTheDark(), "Row five, number nine: sit down on it.", "seat", "And he's asleep already.", ["film", "cinema", "seat"],
                Rows(7, 30, Sits("fox", -60, size: 1.45f).Feels(Feeling.Asleep), Pic("💤", 230, 330, 230).Floating(), Sits("panda", -640, Pose.Hush), Sits("pip", 600, Pose.Laugh))),
            Asked(new(Place.Desert, Mood.Evening), 1.3f, null, "The hero waves, and the light comes on.", "end", "Goodbye, cowboy!", ["start", "end", "cartoon"],
                Shown(all, Box(0, 0, 1800, 900, 0, "#FF9A6B", "#FFD98A"), Oval(330, -170, 620, 620, "#FFF0A8", "#FFB84C"), Box(0, -340, 1800, 260, 0, "#C77B45", "#A55E31"),
                    Friend("🐎", -560, Pose.Stand, 1.1f, -300).FacingRight().Meant(), Friend("zarir", -60, Pose.Wave, 1.15f, -330).Meant(),
                    Text("The End", 170, 400, 240, 800, color: Color.White, weight: 800).Meant())),
            Asked(new(Place.Street, Mood.Evening), 1.3f, null, "Which building has no windows, but a big screen?", "cinema", "Hurry, the queue is long!", ["house", "school", "cinema"],
                Town(Mood.Evening, 1.3f, CinemaFront(-560), Friend("bear", -20, Pose.Stand, 1.1f, Feet), Friend("panda", 270, Pose.Stand, 1.05f, Feet), Friend("rabbit", 530, Pose.Stand, 1.05f, Feet), Friend("mouse", 760, Pose.Head, 1, Feet))),
            Asked(new(Place.LivingRoom, Mood.Evening), 1.3f, null, "Somebody has drawn a mouse, and now it's flying a rocket.", "cartoon", "Bring some cheese from the moon!", ["cartoon", "film", "poster"],
                Shown(all, Box(0, 0, 1800, 900, 0, "#2B2F6B", "#5B4FA8"), Pic("🧀", 500, 130, 430).Floating(), Group("flies", -480, -60, 0, 0, Pic("🚀", 0, 0, 620).Floating(), Pic(DrawnMouse, -40, 60, 300).Floating()).Moves(-160, 60, .1f, 1.6f))),
            Asked(new(Place.Station, Mood.Evening), 1.5f, null, "Seven fifteen, in other words …", "quarter past", "A quarter past seven! Thirty minutes to go.", ["half past", "quarter to", "quarter past"],
                Town(Mood.Evening, 1.6f, Pic("clock 7:15", -330, 60, 800).Floating(), Friend("bear", 430, Pose.SitOnTheGround, 1.35f, Feet).Feels(Feeling.Bored), Popcorn(800, 260))),
            Asked(new(Place.Street, Mood.Evening), 1.3f, Front("#4FA8A0"), "Fox reads it from the wrong side.", "poster", "Five forty-seven? Oh, Fox!", ["ticket", "poster", "end"],
                Town(Mood.Evening, 1.9f, FromBehind(Sheet(-260, 40, 1.7f)), Friend("fox", 430, Pose.Think, 1.5f, -470))),
            Asked(new(Place.Theatre, Mood.Night), 1.7f, InTheDark(), "Three, two, one! What do we do now?", "start", "We start. Shh!", ["end", "popcorn", "start"],
                Rows(7, 45, Sits("bear", -660, Pose.Hush), Sits("panda", -230, Pose.Hush), Sits("rabbit", 200, Pose.Hush), Sits("pip", 620, Pose.Hush, 1.3f))),
            Asked(new(Place.Meadow, Mood.Evening), 1.7f, null, "Actors play in it, and a camera looks on.", "film", "The horse wants to see it, too.", ["cartoon", "film", "quarter past"],
                Rows(8, 0, Sits("mouse", -640, Pose.Shrug, 1.1f), Friend("🐎", -60, Pose.Sit, 1.75f, Feet), Sits("fox", 600, Pose.Laugh)))),
            Shown(all, DrawnFox())).Ends("pip", "Look, it's Fox again! And where's the real one? Asleep!");
    }
}
