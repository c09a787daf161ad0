/*
 * Builds four tapping games about sports, in which the thing that is found or named comes to life
 * at once. V3, V5, V7 and V8 each return a finished scene, and what ties a question to its picture
 * is a plain string: the answer must equal the name given to one of the spots or boards in that
 * picture. Player and Animal make such spots from a waiting look and a playing look, with Ice as a
 * prop for the skaters. V3 and V8 both draw on Player, so a change there shows in both. Positions
 * are written by hand against a common floor, and times by hand within each picture.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever is found is played at once.
public sealed partial class C5_L04
{
    /// <summary>
    /// The floor on which most figures and props stand. Heights are written as Foot plus something,
    /// so that a figure and its prop stay level; larger figures in the later scenes have a floor of
    /// their own, such as -430.
    /// </summary>
    const float Foot = -400;

    /// <summary>A player who waits with everything that the game needs, and plays when found.</summary>
    static Node Player(string sport, float x)
    {
        // Each sport gives a pair: first the waiting look, then the playing look. A hoop, net,
        // table or sheet of ice is repeated in both with the same numbers, so it stays put when
        // one look gives way to the other; change both together. Badminton has no case of its own
        // and comes from the last arm, as would any misspelt sport. In skating Mei starts at x -
        // 60, glides to x + 60 from .1 to .8 and is back where she began at 1.6.
        var (waits, plays) = sport switch
        {
            "table tennis" => (
                AsOne(Friend("mouse", x - 130, Pose.Hold, 1.05f, Foot, "🏓").FacingRight(), Green(x + 90, Foot, 330, 170), TennisBall(x + 10, Foot + 205, 50)),
                AsOne(Friend("mouse", x - 130, Pose.Jump, 1, Foot, "🏓").FacingRight(), Green(x + 90, Foot, 330, 170), PingPong(x + 90, Foot + 210, 110))),
            "skating" => (
                AsOne(Ice(x), Friend("mei", x, Pose.Stand, 1.15f, Foot), Pic("⛸️", x + 170, Foot + 60, 150)),
                AsOne(Ice(x), Friend("mei", x - 60, Pose.Skate, 1.1f, Foot).Moves(x + 60, Foot, .1f, .7f).Moves(x - 60, Foot, .9f, .7f))),
            "basketball" => (
                AsOne(Hoop(x + 110, 180, 1.15f, Foot), Friend("bear", x - 110, Pose.Hold, 1.05f, Foot, "🏀").FacingRight()),
                AsOne(Hoop(x + 110, 180, 1.15f, Foot), Friend("bear", x - 110, Pose.Cheer, 1.05f, Foot).FacingRight(), ThroughTheRing(Pic("🏀", x - 110, 130, 130).Floating(), new(x + 110, 180)))),
            "volleyball" => (
                AsOne(Mesh(x + 150, Foot, 470), Friend("panda", x - 90, Pose.Hold, 1.05f, Foot, "🏐").FacingRight()),
                AsOne(Mesh(x + 150, Foot, 470), Friend("panda", x - 90, Pose.Cheer, 1.05f, Foot).FacingRight(), Pic("🏐", x - 90, 280, 150).Floating().Bobs(0, 110, .1f, .4f).Bobs(0, 110, 1, .4f))),
            _ => (
                AsOne(Friend("rabbit", x, Pose.Hold, 1.1f, Foot, "🏸"), Pic("shuttlecock", x + 170, Foot + 60, 130)),
                AsOne(Friend("rabbit", x, Pose.Jump, 1.05f, Foot, "🏸"), Pic("shuttlecock", x - 160, 180, 150).Turned(140).Floating().Moves(x + 200, 360, .1f, .6f).Moves(x - 160, 180, .8f, .6f))),
        };
        // The spot carries the sport as its name, which is what a question's answer is compared
        // with. Its middle is at -90 and its height 640, so it reaches from -410 to 230 and takes
        // in the feet at -400.
        return Spot(sport, x, -90, 470, 640, waits, plays);
    }

    /// <summary>
    /// The oval has its middle at Foot, so feet stand in the middle of the ice and not on its edge.
    /// The usual 460 fits inside the 470 of a Player's spot; whole lakes pass their own width.
    /// </summary>
    static Node Ice(float x, float wide = 460) => Oval(x, Foot, wide, 110, "#DDF6FF", "#93D4F5").Edged(10, Color.White);

    /// <summary>
    /// Six scenes give the clues first, then five questions each show three players, and lamps mark
    /// who can be meant.
    /// </summary>
    public Node V3()
    {
        // Where it could be, a lamp shines.
        static Node Lit(string sport, float x)
        {
            var player = Player(sport, x);
            // The lamp is placed from the middle of the player's spot, not from the scene: x is 0,
            // and Foot + 90 is -310, which with the spot's own -90 comes to -400, right at the
            // feet. Going in at 0 puts it before the player's pictures, so that it lies behind
            // them. It is not touchable, so a tap there is left for the player.
            player.Add(Later(Group("hi", 0, Foot + 90, 560, 190, new Shape { Color = "#FFF3A0", Oval = true, Border = 14, BorderColor = Color.Orange, Touchable = false }, new PopUp())), 0);
            return player;
        }
        // Each name in there is paired with one x from SideBySide and becomes a lit player. The
        // sport asked for must be among those names, or the question has no right player to tap.
        static QuestionPage Which(string line, string sport, string reply, Backdrop place, params string[] there) =>
            new(line, sport, View(place, 1.2f, 0, 20, there.Zip(SideBySide(there.Length, 620), Lit)), reply);
        // Of the last three questions each has somebody who can't be meant.
        int[] lit = [0, 1, 2, 3, 4, 5, 6, 8, 9, 11, 12, 13];
        // The numbers count places through all the questions, three to each. Place 8 gives 8 / 3 =
        // 2, the third question, and so the entry "Words.Length + 2, 8" with the sum worked out:
        // the volleyball player there. Left out are 7, 10 and 14, which are table tennis,
        // basketball and skating in the last three questions. When names are reordered or a
        // question is added, these numbers must be counted again, and the right answer must keep
        // its lamp.
        var part = new C5_L04_V3
        {
            isQuizItemsContinue = false,
            needRepeatQuizQuestion = true,
            highlightIdxList = [.. lit.Select(i => $"{Words.Length + i / 3},{i}")],
        }.Then("Which sport is it? Look where the lamps shine.");
        return AskOnPages(part, Place.Playground, "grandpa",
            Which("They have a table and a small ball.", "table tennis", "Ping, pong! That's table tennis.", new(Place.Garden), "volleyball", "skating", "table tennis"),
            Which("She has special shoes, and she is on the ice.", "skating", "Whee! She loves skating.", new(Place.Snow), "badminton", "skating", "basketball"),
            Which("The ball is big and orange.", "basketball", "Up and in! That's basketball.", new(Place.SchoolYard), "basketball", "table tennis", "volleyball"),
            Which("The ball is white, and he plays with his hands.", "volleyball", "Over the net! That's volleyball.", new(Place.Beach), "badminton", "basketball", "volleyball"),
            Which("The little ball has feathers.", "badminton", "It flies like a bird! That's badminton.", new(Place.Park, Mood.Evening), "badminton", "volleyball", "skating"))
            .LooksFirst(
                ([("bear", "Let's play basketball! I have the ball.")], At(Place.SchoolYard, 1.6f, 0, 40,
                    Friend("bear", 0, Pose.PointUp, 1.3f, -440).Feels(Feeling.Proud), Pic("🏀", -160, 360, 230).Floating().Turns(360, .1f, 2.5f))),
                ([("mouse", "Let's play table tennis! I have a small ball.")], At(Place.Room, 2, 0, 60,
                    Green(300, -700, 2000, 420), Friend("mouse", 0, Pose.Hold, 1.5f, -290, "🏓").FacingRight().Feels(Feeling.Happy), TennisBall(300, -230, 90).Bobs(0, 200, .2f).Bobs(0, 160, 1).Bobs(0, 120, 1.8f))),
                ([("rabbit", "Let's play badminton! I hit the ball with feathers.")], At(Place.Hills, 1.5f, 100, 0,
                    Friend("rabbit", -230, Pose.Jump, 1.25f, -380, "🏸").FacingRight(), Pic("shuttlecock", 330, 200, 330).Turned(-50).Floating().Moves(640, 380, .3f, 1.6f))),
                ([("panda", "Let's play volleyball! I have a white ball.")], At(Place.Beach, 1.4f, -100, 40,
                    Friend("panda", -100, Pose.Hold, 1.55f, -500, "🏐").Feels(Feeling.Happy), Mesh(560, -420, 640))),
                ([("mei", "Let's go skating! I have special shoes.")], At(Place.Snow, 1.3f, 0, 60,
                    Ice(0, 1700), Friend("mei", -360, Pose.Skate, 1.4f, -390).Moves(260, -390, .3f, 1.8f))),
                ([("fox", "Goal! Now I have the ball.")], At(Place.Meadow, 1.4f, 0, 40,
                    Pic("🥅", 0, -60, 900), Friend("fox", 0, Pose.Catch, 1.2f, -420, "⚽"))));
    }

    // Two or three things for each game, and somebody comes with each of them.
    public Node V5()
    {
        const float size = .62f, thing = 270;
        // Here y is the floor, and the picture is lifted by half its size to stand on it: with y
        // at -350 its middle is at -215. The name is the game and not the single thing, so two
        // things can answer the same question.
        static Node Thing(string game, Sprite look, float x, float y, params IEnumerable<IPiece?> plays) => Spot(game, x, y + thing / 2, thing, thing, Pic(look, x, y + thing / 2, thing), plays);
        // The ball starts 400 above the floor, over the raised hands, and hops by 50 twice.
        static Node Up(Sprite ball, float x, float y) => Pic(ball, x, y + 400, 110).Floating().Bobs(0, 50, .1f, .3f).Bobs(0, 50, .8f, .3f);
        static Node Thrown(float x, float y, string who) => Thing("basketball", "🏀", x, y, Friend(who, x, Pose.Cheer, size, y), Up("🏀", x, y));
        static Node Served(float x, float y, string who) => Thing("volleyball", "🏐", x, y, Friend(who, x, Pose.Cheer, size, y), Up("🏐", x, y));
        static Node Played(float x, float y, string who) => Thing("badminton", "🏸", x, y, Friend(who, x, Pose.Hold, size, y, "🏸"), Pic("shuttlecock", x + 190, y + 300, 130).Turned(150).Floating().Bobs(0, 60, .1f, .5f).Bobs(0, 60, 1.1f, .5f));
        // The skater goes 90 to the left by .7, then 150 to the right by 1.6, ending 60 past the
        // start.
        static Node Slides(float x, float y, string who) => Thing("skating", "⛸️", x, y, Friend(who, x, Pose.Skate, size, y).Moves(x - 90, y, .1f, .6f).Moves(x + 60, y, .8f, .8f));
        // There are two things for each game, and two of the questions say "both", so another
        // basketball or volleyball would make its question wrong. The upper row comes first, so
        // the lower one is laid over it.
        Node[] things =
        [
            Served(-560, 20, "panda"), Played(-140, 20, "rabbit"), Thrown(290, 20, "bear"), Played(690, 20, "duck"),
            Thrown(-760, -350, "fox"), Served(-330, -350, "pip"), Slides(250, -350, "mouse"), Slides(700, -350, "mei"),
        ];
        // Cards are made from the things in the same order, and each takes its thing's name as
        // identifier. That name is the game, so one answer such as "basketball" fits two cards.
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Let's play basketball! Find both basketballs.", "basketball"),
                Ask("Over the net! Find both volleyballs.", "volleyball"),
                Ask("Let's play badminton! Find everything we need.", "badminton"),
                Ask("Let's go skating! Find all the skates.", "skating"),
            ],
        };
        // The same nodes that the part holds are put in the scene, last, so that they lie over
        // grass and ice. The ice reaches from 20 to 940, which covers both skaters' whole way,
        // from 160 to 760.
        return On(Place.Meadow, Scene(part, [HighGround.Grass(330), Oval(480, -345, 920, 170, "#DDF6FF", "#93D4F5").Edged(14, Color.White), .. things]));
    }

    // A word is read, and the game begins. Nobody plays it well.
    public Node V7()
    {
        // These are made beforehand because each is used twice: it stands in the picture, and
        // Instead must be given that very same node to replace. A second Friend with equal numbers
        // would be another object.
        Node bear = Friend("bear", -330, Pose.Hold, 1.3f, -430, "🏀").FacingRight(), mouse = Friend("mouse", -480, Pose.Hold, 1.15f, Foot, "🏓").FacingRight(),
            rabbit = Friend("rabbit", -260, Pose.Hold, 1.3f, -430, "🏸"), panda = Friend("panda", -430, Pose.Hold, 1.25f, -430, "🏐").FacingRight(),
            mei = Friend("mei", -560, Pose.Stand, 1.2f, Foot), fox = Friend("fox", -100, Pose.Stand, 1, -410).Feels(Feeling.Bored);
        // The answer is written four times for each question: in brackets in the text, as the
        // answer, as the first word for Boards and among its three choices. All must agree. What
        // follows the choices plays afterwards, timed by hand: Mouse's ball is over the table at
        // .4 and reaches him at .7, just when the 💥 comes.
        return AskOnPages(Place.SchoolYard, "grandpa",
            new("Two bats, one table, one little ball! Who likes [table tennis]?", "table tennis", At(Place.SchoolYard, 1.3f, 0, 40,
                [mouse, Green(-130, Foot, 560, 220), Friend("duck", 230, Pose.Hold, .95f, Foot, "🏓"), .. Boards("table tennis", ["basketball", "table tennis", "goal"],
                    new Instead { of = mouse }, Friend("mouse", -480, Pose.Head, 1.15f, Foot).FacingRight().Feels(Feeling.Surprised),
                    TennisBall(200, -60).Moves(-130, -110, .1f, .3f).Moves(-480, 130, .4f, .3f).Moves(-560, 300, .7f, .4f), Pic("💥", -480, 170, 170).Comes(.7f).Leaves(1.4f))]), "Table tennis is fast. Ping, pong, ouch!"),
            new("Rabbit is alone with her racket. Who can play [badminton]?", "badminton", At(Place.Park, 1.4f, 100, 40,
                [rabbit, .. Boards("badminton", ["badminton", "volleyball", "skating"],
                    new Instead { of = rabbit }, Friend("rabbit", -260, Pose.Jump, 1.15f, -380, "🏸"),
                    Friend("🐓", -740, Pose.Cheer, 1, -420).Comes(.3f), Pic("shuttlecock", 60, 330, 200).Turned(140).Floating().Moves(-740, 200, .1f, .8f))]), "Rabbit loves badminton. And who is this?"),
            new("Panda has got a ball and a net. He wants to play [volleyball].", "volleyball", At(Place.Beach, 1.3f, -100, 40,
                [panda, Mesh(-60, Foot, 560), .. Boards("volleyball", ["basketball", "badminton", "volleyball"],
                    new Instead { of = panda }, Friend("panda", -430, Pose.Cheer, 1.25f, -430).FacingRight(), Friend("octopus", 240, Pose.Cheer, 1, -400).Comes(.1f),
                    Pic("🏐", -430, 340, 180).Floating().Moves(-60, 420, .2f, .4f).Moves(240, 170, .6f, .4f).Moves(-60, 420, 1.1f, .4f).Moves(-430, 340, 1.5f, .4f))]), "Volleyball needs a net and lots of hands."),
            new("Fox is so bored! No ball comes near his [goal].", "goal", At(Place.Meadow, 1.3f, 0, 40,
                [Pic("🥅", -100, -90, 820), fox, .. Boards("goal", ["skating", "goal", "table tennis"],
                    new Instead { of = fox }, Friend("fox", -100, Pose.Fall, 1, -410),
                    Pic("⚽", -900, -300, 210).Floating().Moves(-330, 120, .1f, .5f).Moves(-300, -290, .7f, .3f))]), "The ball is in the goal. Hooray!"),
            new("Look up, Bear! Throw the [basketball]!", "basketball", At(Place.Playground, 1.2f, 0, 20,
                [Hoop(100, 200, 1.5f, -430), bear, .. Boards("basketball", ["basketball", "goal", "badminton"],
                    new Instead { of = bear }, Friend("bear", -330, Pose.Cheer, 1.3f, -430).FacingRight(), ThroughTheRing(Pic("🏀", -330, 200, 180).Floating(), new(100, 200)))]), "The basketball flies through the hoop."),
            new("The lake is ice! Now Mei can go [skating].", "skating", At(Place.Snow, 1.2f, 0, 60,
                [Ice(-200, 1300), mei, .. Boards("skating", ["volleyball", "skating", "table tennis"],
                    new Instead { of = mei }, Friend("mei", -660, Pose.Skate, 1.2f, Foot).Moves(120, Foot, .1f, 1).Does(Pose.Fall, 1.2f), Pic("snowdrift", 250, -330, 520).Floating())]), "Skating is easy, but stopping isn't."));
    }

    /// <summary>An animal that waits for its game.</summary>
    static Node Animal(string who, float x, float size, params IEnumerable<IPiece?> plays) => Spot(who, x, Foot + size * .45f, Math.Min(size, 560), size, Pic(who, x, Foot + size * .45f, size), plays);

    // Today the animals play, each in its own way.
    public Node V8()
    {
        // Kept in a variable since the last question both shows him and hands him to Instead,
        // which puts a surprised grandpa in the same place.
        var sits = Friend("grandpa", -640, Pose.Hold, 1.15f, Foot, "🍲").FacingRight();
        // An Animal's middle lies at Foot + size * .45, and playing looks repeat that sum as a
        // plain number: 520 gives -166 for the octopus and the seal, 780 gives -49 for the
        // giraffe. If a size changes, its number must follow, or the animal jumps when found. The
        // playing look must also bring back whatever should remain, so the goal is listed twice.
        // There the ball is in the net at .6, flies on at .7 and reaches the soup at 1.4, when the
        // splash comes.
        var quiz = AskOnPages(Place.Park, "jun",
            new("Who can play table tennis with eight arms?", "octopus", At(Place.Beach, 1.3f, 0, 40,
                Animal("🐓", -640, 490), Animal("octopus", 60, 520, Pic("octopus", 60, -166, 520).Wobbles(8, .1f), Pic("🏓", -180, -190, 200).Floating().Wobbles(30, .2f), Pic("🏓", 300, -190, 200).Floating().Mirrored().Wobbles(30, .4f), TennisBall(-180, -60).Moves(60, 260, .1f, .4f).Moves(300, -60, .5f, .4f).Moves(60, 260, 1, .4f).Moves(-180, -60, 1.4f, .4f)), Animal("🐘", 680, 580))),
            new("The hoop is very high. Who is good at basketball?", "🦒", At(Place.Playground, 1.1f, 0, 20,
                Hoop(330, 300, 1.2f, Foot),
                Animal("🐧", -650, 520), Animal("🦒", -60, 780, Pic("🦒", -60, -49, 780).Wobbles(4, .1f), Pic("🏀", -330, 330, 170).Floating().Moves(330, 350, .1f, .6f).Moves(330, -300, .7f, .5f)), Animal("🦔", 740, 420))),
            new("Who has feathers, like a badminton ball?", "🐓", At(Place.Farm, 1.3f, 0, 40,
                Animal("🐖", -620, 570), Animal("🐓", 40, 480, Friend("🐓", 40, Pose.Cheer, 1.2f, Foot), Pic("shuttlecock", 330, 330, 240).Turned(150).Floating().Moves(240, 60, .1f, .5f), Pic("❤️", 40, 360, 150).Comes(.7f)), Animal("🐑", 680, 570))),
            new("The lake is ice now. Who loves skating?", "🐧", At(Place.Snow, 1.2f, 0, 60,
                Ice(60, 1100),
                Animal("🐪", -700, 580), Animal("🐧", 60, 480, Friend("🐧", -220, Pose.Lie, 1.1f, Foot).Moves(330, Foot, .1f, .7f).Moves(-160, Foot, .9f, .8f)), Animal("🐍", 740, 460))),
            new("Nothing gets past him! Who stands in the goal?", "🐘", At(Place.Meadow, 1.3f, 0, 40,
                Pic("🥅", 80, -90, 760),
                Animal("🐁", -640, 330), Animal("🐘", 80, 620, Pic("elephant smiles", 80, -120, 680), Pic("⚽", -900, -300, 190).Floating().Moves(-160, -60, .1f, .5f).Moves(-700, 200, .6f, .6f)), Animal("🐌", 740, 330))),
            new("No hands? No problem! Who plays with his nose?", "🦭", At(Place.Beach, 1.2f, 0, 20,
                Animal("🦀", -640, 410), Animal("🦭", 40, 520, Pic("🦭", 40, -166, 520).Wobbles(6, .1f), Pic("🏐", 0, 190, 230).Floating().Bobs(0, 130, .1f, .4f).Bobs(0, 130, .9f, .4f)), Animal("🐢", 680, 490))),
            new("It's big and orange, and it goes bounce.", "🏀", At(Place.SchoolYard, 1.3f, 0, 40,
                Spot("🏐", "🏐", -560, -220, 360, b => b), Spot("🏀", "🏀", 60, -220, 360, b => b.Bobs(0, 400, .1f, .4f).Bobs(0, 250, .9f, .3f)), Spot("🍊", "🍊", 680, -300, 180, b => b))),
            new("The table is green, and the ball is tiny. Who plays?", "table tennis", At(Place.Garden, 1.2f, 0, 20, Player("basketball", -560), Player("badminton", 60), Player("table tennis", 620))),
            new("What does Mei wear on the ice?", "⛸️", At(Place.Snow, 1.4f, 0, 60,
                Friend("mei", -720, Pose.Shrug, 1.15f, Foot),
                Spot("slippers", "slippers", -240, -250, 350, s => s), Spot("🥾", "🥾", 230, -230, 350, s => s), Spot("⛸️", "⛸️", 700, -230, 360, s => s.Moves(330, -230, .1f, .5f).Moves(720, -230, .7f, .6f)))),
            new("Kick the football! Where must it go?", "goal", At(Place.Park, 1.2f, 0, 20,
                sits,
                Spot("hoop", -130, -60, 330, 660, Hoop(-180, 200, 1.3f, Foot)),
                Spot("goal", 520, -130, 760, 560, Pic("🥅", 520, -110, 760),
                    Pic("🥅", 520, -110, 760), new Instead { of = sits },
                    Friend("grandpa", -640, Pose.Hold, 1.15f, Foot, "🍲").FacingRight().Feels(Feeling.Surprised),
                    Pic("⚽", 0, -330, 190).Floating().Moves(520, -60, .1f, .5f).Moves(-610, -60, .7f, .7f), Pic("💦", -600, -170, 230).Comes(1.4f)))));
        // The finished quiz is wrapped last, together with a closing picture and Jun's words for
        // the end.
        return WithCounter(quiz, At(Place.Park, 1.3f, 0, 40,
                Pic("🥅", 0, -60, 900),
                Friend("jun", -640, Pose.Cheer, 1.15f, Foot),
                Friend("grandpa", 0, Pose.Hold, 1.25f, -430, "⚽").Feels(Feeling.Laughs),
                Friend("mouse", 620, Pose.Hold, 1.15f, Foot, "🍲").Feels(Feeling.Yummy)))
            .Ends("jun", "Who has the most points? Everybody!");
    }
}
