using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Times that were blown away, a house full of films, and a mother who can't stop.
public sealed partial class C7_L08
{
    // Each film has its screen, and beside it the clock that has lost its numbers.
    public Node V3()
    {
        static Node Sea(params IEnumerable<IPiece?> with) => AsOne([Box(0, 0, 1300, 700, 0, "#BFE9FF", "#4FA3D8"), .. with]);
        static Node Meadow(params IEnumerable<IPiece?> with) => AsOne([Box(0, 0, 1300, 700, 0, "#CFF0FF"), Box(0, -240, 1300, 240, 0, "#8FDB78", "#5DB050"), .. with]);
        static Node Snail(string who, float x, float y) => Friend(who, x, size: .8f, y: y).FacingRight().Meant();
        (string Line, string Answer, string Reply, string Wrong, string What, Node Film, Node Then)[] films =
        [
            ("The whale film starts at seven forty-five.", "7,4,5", "Seven forty-five. Bring a towel!", "Seven … forty … five.", "starts",
                Sea(Pic("🐳", 0, -60, 520).Floating(), Box(0, -280, 1300, 260, 0, "#3F93CC")), Sea(Pic("🐳", 0, -60, 560).Floating().Moves(0, 70, .1f, .6f), Pic("💦", -300, 100, 360).Floating().Comes(.3f), Pic("💦", 320, 60, 360).Floating().Comes(.5f))),
            ("The cartoon starts at three fifteen.", "3,1,5", "That's a quarter past three.", "Three … fifteen.", "starts", Drawing(-100, -100).Sized(.7f), Drawing(-100, 330).Sized(.7f)),
            ("It ends at four fifty.", "4,5,0", "That's ten to five. Two bags are enough!", "Four … fifty.", "ends",
                AsOne(Box(0, 0, 1300, 700, 0, "#FFF7DC"), Pic(DrawnMouse, 0, 0, 520).Floating()), AsOne(Box(0, 0, 1300, 700, 0, "#FFF7DC"), Text("The End", 190, 0, 130, 900, color: Color.Red, weight: 800).Meant(), Pic(DrawnMouse, 0, -140, 330).Floating().Wobbles(12, .1f))),
            ("The film about snails starts at six twenty.", "6,2,0", "They come at noon to be on time.", "Six … twenty.", "starts",
                Meadow(Snail("snail", -200, -250)), Meadow(Snail("snail", -320, -230), Snail("snail", 60, -280), Pic("🏁", 380, 60, 260).Floating())),
            ("The long film ends at ten thirty.", "1,0,3,0", "Half past ten! Good night, everybody.", "First ten. That's two cards.", "ends",
                AsOne(Box(0, 0, 1300, 700, 0, "#3A2F66"), Pic("🌙", 300, 150, 200).Floating(), Friend("bear", -130, Pose.Read, .85f, -270).Meant()), AsOne(Box(0, 0, 1300, 700, 0, "#3A2F66"), Pic("🌙", 300, 150, 200).Floating(), Friend("bear", -60, Pose.Sleep, .95f, -250).Meant(), Pic("💤", 260, -30, 190).Floating())),
        ];
        var digits = Enumerable.Range(0, 10).Select(i => $"{i}").ToArray();
        var part = new C7_L08_V3
        {
            cards = [.. digits.Select(d => new Card { _identifier = d })],
            cardTransList = [.. digits.Select((d, i) => WordCard(d, 174, 150, (i - 4.5f) * 188, -275))],
            problems =
            [
                Ask("Look at the board! The wind blew all the times away. Help me!"),
                .. films[..2].Select(Asked),
                "fox".Asks("And when does it end? I want to buy two bags of popcorn.", ""),
                .. films[2..].Select(Asked),
            ],
        };
        Node[][] times = [.. films.Select(film => Places(film.Answer).Select(x => Later(Digit(x))).ToArray())];
        Node[] shows = [.. films.Zip(times, (film, time) => Later(new Node("film") { With =
        {
            Group("screen", -330, 165, 1160, 620, new Shape { Color = Color.White, Radius = 26, Touchable = false }, new Mask { Radius = 26 }, film.Film, Later("then", AsOne(new Instead { of = film.Film }, film.Then))),
            Text(film.What, 100, 610, 340, 600, color: Color.White, weight: 800),
            Panel("clock", 610, 130, 640, 310, Color.Ink),
            Text(":", 190, Places(film.Answer)[^2] - 97, 140, 46, color: "#7FE3F0", weight: 800),
            AsOne(Places(film.Answer).Select(x => Flat("place", x, 130, 118, 210, "#3E5580", 20))),
            time,
        } }.Fill()))];
        part.rightItemsList = [.. times.SelectMany(time => time)];
        part.itemsList =
        [
            new Node("wind") { With =
            {
                Friend("owl", -640, Pose.Head, 1.05f, -180).Meant(), Panel("clock", 160, 130, 900, 420, Color.Ink), Text(":", 230, 160, 140, 60, color: "#7FE3F0", weight: 800),
                AsOne(new[] { "7", "4", "5" }.Select((d, i) => Text(d, 260, -60 + i * 190, 130, 180, color: "#FFE08A", weight: 800).Moves(600 + i * 160, 420 - i * 130, .4f + i * .3f, 1.6f).Turns(200, .4f + i * .3f, 1.6f))), Pic("💨", -300, 120, 360).Floating().Moves(330, 200, .2f, 2),
            } }.Fill(),
            .. shows[..2],
            Later(new Node("fox") { With = { Friend("fox", -120, Pose.Ask, 1.2f, -185).Feels(Feeling.Worried).Meant(), Pic("🍿", -560, 60, 460).Floating(), Pic("🍿", 380, 60, 460).Floating() } }.Fill()),
            .. shows[2..],
        ];
        return On(Place.Theatre, Scene(part, [new Approach { Enough = 0 }, Box(0, 0, 1960, 1120, 0, "#3B2F55", "#241C3D"), .. part.itemsList, .. part.cardTransList]));

        static Question Asked((string Line, string Answer, string Reply, string Wrong, string, Node, Node) film) => Ask(film.Line, film.Answer, film.Wrong).Reply(film.Reply);

        // Hours stand before the colon, and always two numbers behind it.
        static float[] Places(string answer) => [.. answer.Split(',').Reverse().Select((_, i) => 850 - (answer.Length > 5 ? 0 : 50) - i * 134 - (i > 1 ? 60 : 0f)).Reverse()];

        static Node Digit(float x) => Text("", 190, x, 130, 118, 210, "#FFE08A", weight: 800).With(Flat("blink", 0, -80, 90, 16, Color.Yellow, 8));
    }

    // Three screens at a time. The one that was meant grows over the house, and its film goes on.
    public Node V4()
    {
        static Node Frame(float x, float y, float size, Node film) => Group("frame", x, y, 0, 0, Box(0, 0, 1500, 1000, 60, "#3B2F55", "#241C3D"), Group("screen", 0, 0, 1380, 860, new Mask { Radius = 40 }, film)).Sized(size);
        static Node Film(string name) => name switch
        {
            "film" => AsOne(Box(0, 0, 1800, 900, 0, "#9BD8F8", "#F7DFA0"), Friend("zarir", 0, Pose.RideAHorse, 1.25f, -400).Meant()),
            "cartoon" => Drawing(0, 0),
            "start" => AsOne(SideBySide(10, 176).Select(x => Box(x, 0, 180, 900, 20, "#FF7078", "#C4323F"))),
            "end" => AsOne(Box(0, 0, 1800, 900, 0, "#5B6FD6", "#3A4CB0"), Pic(Goodbye, 0, 0, 1200).Floating()),
            _ => AsOne(Box(0, 0, 1800, 900, 0, "#D99A6C"), Sheet(0, 0, 1.5f)),
        };
        static Node Waits(string name, float x) => Spot(name, x, 40, 580, 400, Frame(x, 40, .385f, Film(name)));
        // It is too large for its screen.
        static Node Plays(string name, float x, Node film, params IReadOnlyList<IPiece?> comesOut) => Spot(name, x, 40, 580, 400, Frame(x, 40, .385f, Film(name)), [Frame(0, 60, .93f, film), .. comesOut]);
        static Node House(Mood hour, params IEnumerable<IPiece?> with) => Town(hour, 1.3f, [Box(0, 40, 1900, 560, 30, "#F2B45C", "#DB8F3D"), Box(0, 330, 1940, 80, 24, "#C8435A", "#9E3148"), .. with]);
        return AskOnPages(Place.Street, "mei",
            new("A real horse, and a big screen! What is that?", "film", House(Mood.Day, Waits("end", -620), Waits("cartoon", 620), Plays("film", 0, AsOne(Box(0, 0, 1800, 900, 0, "#9BD8F8", "#F7DFA0"), Box(0, -330, 1800, 300, 0, "#EFC27A", "#D99C4E"), Pic("🌵", -420, -60, 430).Floating()), Friend("zarir", -200, Pose.RideAHorse, 1.25f, -300).Meant().Moves(130, -60, .2f, .6f).Moves(520, Feet, .8f, .7f))), "The film is two hours long."),
            new("A mouse can push a bus! Somebody draws every picture.", "cartoon", House(Mood.Day, Waits("poster", 0), Waits("film", 620), Plays("cartoon", -620, AsOne(Box(0, 0, 1800, 900, 0, "#FFF7DC"), Pic(DrawnMouse, -330, -60, 560).Floating()), Pic(DrawnBus, 130, 20, 620).Floating().Moves(560, -150, .2f, 1.4f).Grows(1.25f, .2f, 1.4f))), "In a cartoon a mouse is very strong."),
            new("The curtain is still closed. What comes next?", "start", House(Mood.Evening, Waits("film", -620), Waits("end", 0), Plays("start", 620, Curtain())), "Three, two, one! It's starting."),
            new("There is nothing more after it.", "end", House(Mood.Evening, Waits("cartoon", -620), Waits("start", 620), Plays("end", 0, TheEnd(), Pic("💐", 0, 640, 330).Floating().Moves(0, -210, .2f, .7f))), "At the end they are all friends again."),
            new("It needs four pins and a wall.", "poster", House(Mood.Night, Waits("cartoon", 0), Waits("end", 620), Plays("poster", -620, AsOne([Box(0, 0, 1800, 900, 0, "#D99A6C"), Sheet(0, 0, 1.5f), .. InRows(4, 2, 520, 700, 0, 0).Select((at, i) => Pic("📌", at.X, at.Y, 170).Floating().Comes(i * .25f).Sounds("fx:tap", i * .25f))]))), "The poster says: seven forty-five."));
    }

    public Node V5()
    {
        static Node Room(int hour, int minute, params IEnumerable<IPiece?> with) => View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, [DigitalClock(hour, minute, 640, 350, 460), .. with]);
        static Node Jun(float x, Pose pose = Pose.SitOnTheGround) => Friend("jun", x, pose, 1.4f, Feet, "📱");
        return TalkInPictures(
            View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, Friend("jun", -60, Pose.SleepInBed, 1.3f, Feet), Pic("📱", 600, 60, 330).Floating(), Friend("mum", 640, Pose.Laugh, .95f, Feet)),
            ("mum", "Jun, when does your cartoon end?", Room(8, 10, Friend("mum", -560, Pose.Ask, 1.25f, Feet), Jun(300))),
            ("jun", "In five minutes, Mum.", View(new(Place.Bedroom, Mood.Night), 2, 0, 60, Jun(-420), Panel("tablet", 400, 40, 860, 600, Color.Ink, Group("film", 0, 0, 800, 540, new Mask { Radius = 30 }, Drawing(0, 0).Sized(.7f))))),
            ("mum", "It's eight fifteen. When does it end now?", Room(8, 15, Friend("mum", -460, Pose.PointUp, 1.3f, Feet), Jun(300))),
            ("jun shy", "In five minutes …", Room(8, 20, Friend("mum", -560, Pose.Shrug, 1.25f, Feet), Jun(240).Feels(Feeling.Shy))),
            ("mum", "All right. Then let's watch it together.", Room(8, 25, Friend("mum", -260, Pose.SitOnTheGround, 1.3f, Feet), Jun(300))),
            ("jun tired", "Mum, it's nine o'clock. Turn it off, please.", Room(9, 0, Friend("mum", -300, Pose.SitOnTheGround, 1.3f, Feet).Gets("📱", 0).Feels(Feeling.Happy), Friend("jun", 330, Pose.WakeUp, 1.25f, Feet))),
            ("mum happy", "One minute! It's so funny!", View(new(Place.Bedroom, Mood.Night), 2.2f, 0, 60, Friend("mum", -360, Pose.Laugh, 1.4f, Feet), Panel("tablet", 420, 40, 860, 600, Color.Ink, Group("film", 0, 0, 800, 540, new Mask { Radius = 30 }, Drawing(-100, 200).Sized(.7f))))),
            ("jun", "Bedtime, Mum!", Room(9, 30, Friend("jun", -420, Pose.Refuse, 1.4f, Feet), Friend("mum", 330, Pose.Shrug, 1.2f, Feet).Wears(Clothes.Pyjamas), Pic("slippers", -20, -330, 230))));
    }

    public Node V6()
    {
        // Three of them, in pink, blue and yellow.
        static Node Feathers(float x, float y, float size) => Group("feathers", x, y, 0, 0, new Color[] { "#FF8FC4", "#6FB7FF", "#FFD34D" }.Select((colour, i) =>
            Cut("M 0 0 C -70 -60 -60 -190 0 -250 C 60 -190 70 -60 0 0 Z", 14, colour, colour.Darker(.15f)).Turned(38 - i * 38))).Sized(size);
        static Node Neighbour(float x, float size, Pose pose = Pose.Sit) => Friend("🧔🏻‍♂️", x, pose, size, Feet);
        return Song("pip", "alley",
            ("The film starts at seven forty-five,", Rows(7, 45, Friend("pip", -360, Pose.Hold, 1.5f, Feet, "🎟️"), Friend("bear", 330, Pose.Clap, 1.25f, Feet))),
            ("With a dog who can cook and a cat who can drive!", Shown(all, Box(0, 0, 1800, 900, 0, "#CFF0FF", "#8FDB78"), Friend("🐶", -380, Pose.Cook, 1.15f, -330).Meant(), Friend("🐱", 380, Pose.Drive, 1.15f, -330).Meant())),
            ("The poster is yellow, the curtain is red,", View(new(Place.Theatre), 1.3f, 0, 60, Sheet(-380, 40, 1.6f), Friend("pip", 60, Pose.Run, 1.5f, Feet).FacingRight().Walks(480, .4f))),
            ("The man next to me has a hat on his head!", Rows(8, 0, Friend("pip", -380, Pose.Sit, 1.4f, Feet).Feels(Feeling.Surprised), Neighbour(200, 1.1f), Feathers(200, 400, 1), Pic("🎩", 200, 300, 400).Floating())),
            ("When does it end? At ten past nine!", Rows(8, 30, Friend("pip", -420, Pose.Think, 1.4f, Feet), Friend("🧔🏻‍♂️", 330, Pose.Sleep, 1.15f, -300).Meant(), Box(330, -350, 1000, 130, 50, "#E0647C", "#A03A52"), Feathers(640, 100, .8f), Pic("🎩", 640, 20, 300).Floating())),
            ("All I see is feathers, but they are fine!", Shown([], Rider(), Feathers(60, 40, 2.4f).Wobbles(5, .2f).Wobbles(5, 1), Pic("🎩", 60, -230, 760).Floating())));
    }

    public Node V7() => SpellThem(
        (Taught("film", "Four letters and a lot of popcorn.", $"Write what we watch in the dark: {Marked("film")}."), "ao"),
        (Taught("end", "The last word of every story.", $"Now write the last word: {Marked("end")}."), "ms")).Riding("🍿", "🦊").Through(Place.Theatre, Place.Theatre)
        .AndThere(Shown(all, Rider()), Shown(["🦊"], TheEnd()));

    // Ten things between the ticket and the last picture.
    public Node V8()
    {
        static Node Thing(string name, float x, params IReadOnlyList<IPiece?> found)
        {
            Sprite look = name switch
            {
                "film" => Film, "cartoon" => Cartoon, "start" => Start, "end" => End, "poster" => Poster, "ticket" => "🎟️", "popcorn" => "🍿", "seat" => "💺", "cinema" => "cinema",
                "quarter past" => "clock 7:15", "half past" => "clock 7:30", "school" => "🏫", "house" => "🏠", _ => "clock 7:45",
            };
            Node Named() => AsOne(Pic(look, x, 20, 450), Panel("name", x, -265, 400, 104, Color.White, Text(name, 62, 0, 0, 380, weight: 800)));
            return found.Count == 0 ? Spot(name, x, -30, 470, 580, Named()) : Spot(name, x, -30, 470, 580, Named(), found);
        }

        static Node Foyer(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Theatre), zoom, 0, 60, with);
        return WithCounter(AskOnPages(Place.Street, "bear",
            new("Show it at the door, or you can't go in!", "ticket", Town(Mood.Evening, 1.3f, Thing("popcorn", -600), Thing("ticket", 0, Friend("owl", 0, Pose.Bow, 1.2f, Feet), Pic("🎟️", 260, 130, 330).Floating().Turned(14)), Thing("seat", 600)), "Good evening! This way, please."),
            new("Pop, pop! It was corn.", "popcorn", Foyer(1.4f, Thing("popcorn", -600, Friend("fox", -560, Pose.Eat, 1.3f, Feet, "🍿"), Pic("🌽", -190, 230, 260).Floating().Comes(.2f)), Thing("poster", 0), Thing("ticket", 600)), "Fox takes the biggest bag."),
            new("Row five, number nine: sit down on it.", "seat", Foyer(1.7f, Thing("film", -600), Thing("cinema", 0), Thing("seat", 600, Seat(560, -170, 1.2f), Friend("fox", 560, Pose.Sit, 1.2f, Feet).Feels(Feeling.Asleep), Pic("💤", 780, 230, 190).Floating())), "And he's asleep already."),
            new("The hero waves, and the light comes on.", "end", Foyer(1.3f, Thing("start", -600), Thing("end", 0, Pic(End, 0, 120, 620), Friend("zarir", 0, Pose.Wave, .9f, Feet)), Thing("cartoon", 600)), "Goodbye, cowboy!"),
            new("Which building has no windows, but a big screen?", "cinema", Town(Mood.Day, 1.4f, Thing("house", -600), Thing("school", 0), Thing("cinema", 600, Pic("cinema", 580, 60, 740), Friend("pip", 560, Pose.Run, .85f, Feet).Comes(.1f))), "Hurry, the queue is long!"),
            new("Somebody has drawn a mouse, and now it's flying a rocket.", "cartoon", Foyer(1.5f, Thing("cartoon", -600, Group("flies", -600, -60, 0, 0, Pic("🚀", 0, 0, 520).Floating(), Pic(DrawnMouse, -40, 60, 260).Floating()).Moves(-200, 160, .1f, 1.6f)), Thing("film", 60), Thing("poster", 640)), "Bring some cheese from the moon!"),
            new("Seven fifteen, in other words …", "quarter past", Town(Mood.Evening, 1.6f, Thing("half past", -600), Thing("quarter to", 0), Thing("quarter past", 600, Pic("clock 7:15", 600, 20, 620).Wobbles(7, .1f, .2f), Pic("🔔", 260, 330, 200).Floating().Comes(.2f))), "A quarter past seven! Thirty minutes to go."),
            new("Fox reads it from the wrong side.", "poster", Town(Mood.Day, 1.7f, Thing("ticket", -600), Thing("poster", 0, FromBehind(Sheet(-110, 40, 1.2f)), Friend("fox", 270, Pose.Think, 1, Feet)), Thing("end", 700)), "Five forty-seven? Oh, Fox!"),
            new("Three, two, one! What do we do now?", "start", Foyer(1.2f, Thing("end", -600), Thing("popcorn", 0), Thing("start", 600, Pic(Start, 600, 30, 660), Pic("🎬", 180, 230, 300).Floating().Comes(.2f).Wobbles(14, .4f, .2f))), "We start. Shh!"),
            new("Actors play in it, and a camera looks on.", "film", Foyer(1.6f, Thing("cartoon", -600), Thing("film", 0, Friend("zarir", 60, Pose.RideAHorse, 1.15f, Feet), Pic("🎥", -330, -160, 330).Comes(.2f)), Thing("quarter past", 640)), "The horse wants to see it, too.")),
            Shown(all, DrawnFox())).Ends("pip", "Look, it's Fox again! And where's the real one? Asleep!");
    }
}
