/*
 * Builds four picture exercises around one conjurer: a gap-fill quiz, a story told in pictures, a
 * riddle quiz and a hat trick with things to tap. Each public method writes its content as data,
 * builds the scenes from it and returns one finished Node tree. The private helpers set up the
 * theatre, its filled seats and the upturned hat, and several of the class's exercises share them.
 * Where an answer changes a scene, the waiting node is kept in a variable, because the change
 * names that node by reference.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Each trick works, but never as the magician wanted.
public sealed partial class C10_L06
{
    /// <summary>
    /// The word in brackets is the answer, and Others holds three more, so a page has four cards.
    /// Waits is the picture before the answer and Then the one after it. Keep three others in every
    /// row: the loop below cuts the cards into fours, and a shorter list would shift all the rows
    /// after it.
    /// </summary>
    public Node V3()
    {
        (string Sentence, string Others, string Right, string Wrong, Node Waits, Node Then)[] asked =
        [
            ("The coin will [disappear], and nobody will see it.", "appear, turn, clap", "Bye-bye, coin!", "But we can't see the coin any more!",
                There(Fox(-330, Pose.Hold, 1.15f, "🪙"), Friend("mouse", 380, Pose.Ask, 1.5f)),
                There(Fox(-330, Pose.Shrug, 1.15f), Pic("🪙", 560, 130, 230).Comes(.4f), Friend("mouse", 380, Pose.Ears, 1.5f).Feels(Feeling.Surprised))),
            ("The hat is empty. Wait, a dove will [appear]!", "disappear, clap, turn", "Hello! Coo, coo!", "The dove wants to come out.",
                There(Upturned(160), Friend("mouse", -430, Pose.Shrug, 1.5f)),
                There(Pic(Dove, 160, 0, 420).Moves(-60, 190, .2f, .9f), Upturned(160), Friend("mouse", -430, Pose.Head, 1.4f).Feels(Feeling.Surprised))),
            ("The frog will [turn] into a prince.", "appear, disappear, happen", "He still likes flies.", "First a frog, then a prince …",
                There(Fox(-430, Pose.Point, 1.15f, Wand), Friend("🐸", 330, Pose.Stand, 1.1f)),
                There(Fox(-500, Pose.Mouth, 1.15f).Feels(Feeling.Surprised), Friend("🤴", 240, Pose.Catch, .95f).Feels(Feeling.Yummy), Pic("🪰", 700, 240, 170).Moves(470, 150, .3f, .8f).Bobs(0, 40, 1.1f))),
            ("The magician's [assistant] is carrying the box.", "audience, wand, hat", "A good assistant does all the work.", "Who always helps a magician?",
                There(Fox(-330, Pose.Beckon, 1.15f), Friend("mouse", 280, Pose.Carry, 1.5f, holds: "📦")),
                There(Fox(-460, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Asleep), Friend("mouse", 300, Pose.Carry, 1.5f, holds: "📦"), Pic("💤", -180, 260, 170))),
            ("Fox is bowing, and the [audience] is clapping.", "wand, scarf, coin", "Our audience is wonderful. Bravo!", "Who's sitting in the theatre?",
                There(Fox(0, Pose.Bow, 1.15f)),
                InSeats(Pose.Clap)),
            ("Nobody knows what will [happen] next.", "dove, audience, wand", "Fox doesn't know, either.", "After \"will\" we need a verb.",
                There(Fox(-400, Pose.Think, 1.15f), Pic("🎁", 330, -130, 480).Wobbles(6, .2f).Wobbles(6, .9f)),
                // It has been in the box since lunch.
                There(Fox(-400, Pose.Fall, 1.1f).Feels(Feeling.Surprised), Pic("🎁", 330, -130, 480), Friend("🐉", 330, Pose.Cheer, .7f, 40).Meant().Comes(.1f))),
        ];
        var part = new C10_L06_V3();
        // OnPages takes only the sentence, the other words and the two pictures. It has to run
        // before the loop, which reads the problems and cards it leaves in part.
        var scene = part.OnPages(Place.Theatre, [.. asked.Select(a => (a.Sentence, a.Others, a.Waits, a.Then))]);
        // Gives each page its two spoken replies, with asked[i] belonging to problems[i].
        // ClickWrong in C10_L06_V3 narrates the wrong reply to its end and then asks the same
        // question again, unless Round has changed in the meantime.
        foreach (var (i, a) in asked.Index())
        {
            // Words lie where it would be written.
            (part.problems[i]._wrongDescription, part.problems[i]._wrongAudio) = ("", Spoken(a.Wrong));
            // Chunk i holds the four cards of page i, so page 2 looks at cards 8 to 11. The search
            // stays inside one chunk because words come back: "appear" is a wrong card on the
            // first page and the answer on the second. First throws if no card of the page bears
            // the answer.
            var card = part.cards.Chunk(4).ElementAt(i).First(c => c._identifier == part.problems[i]._answer);
            // Sentence and reply go into one Spoken text, so the child hears the completed
            // sentence first and the joke straight after it.
            card._rightaudio = Spoken($"{SentenceScenes.Whole(a.Sentence)} {a.Right}");
        }
        return scene;
    }

    /// <summary>
    /// Sets no mood, unlike InSeats, which asks for the evening.
    /// </summary>
    static Node There(params IEnumerable<IPiece?> with) => AboveWords(new(Place.Theatre), with);

    /// <summary>
    /// Looks from the stage into the house. Pieces are drawn in list order: wall and back rows, the
    /// four guests, the red box in front of their lower halves, and last what the caller adds. Zip
    /// pairs four names with the four places from SideBySide, so a fifth guest needs a 5 there too,
    /// or is silently dropped.
    /// </summary>
    static Node InSeats(Pose pose, params IEnumerable<IPiece?> with) => AboveWords(new(Place.Theatre, Mood.Evening),
        [.. BackRows(), .. new[] { "bear", "pip", "panda", "rabbit" }.Zip(SideBySide(4, 350), (who, x) => Friend(who, x - 70, pose, 1, -430).Meant()), Box(0, -360, 1960, 150, 40, "#D93A48", "#9C2230"), .. with]);

    // Up to the back wall.
    static IEnumerable<Node> BackRows()
    {
        // Steps of four through nine heads give no repeat within a row, since 4 and 9 share no
        // factor: row 0 takes 0, 4, 8, 3, 7, 2, 6 and row 1 takes 1, 5, 0, 4, 8, 3, 7, 2. With
        // eight or ten heads the same would turn up twice in a row.
        Sprite[] heads = ["🐱", "🐮", "🐶", "🐸", "🐭", "🦁", "🐷", "🐵", "🐯"];
        // Reverse puts row 1 first, so the far row is drawn before the near one. Row 1 has eight
        // heads of size 230 at height 395, row 0 seven of size 270 at height 190: farther means
        // higher, smaller and closer together. Prepend sets the wall before both rows, since it
        // would cover them if it came later.
        return Enumerable.Range(0, 2).Reverse().SelectMany(row => (Node[])
        [
            .. SideBySide(7 + row, 300 - row * 40).Select((x, i) => Pic(heads[(i * 4 + row) % heads.Length], x, 190 + row * 205, 270 - row * 40)),
            Box(0, 65 + row * 215, 2200, 90 - row * 10, 16, "#C2303B", "#8F1F2A"),
        ]).Prepend(Box(0, 40, 2200, 1100, 0, "#7A5AA8", "#3F2A66"));
    }

    /// <summary>
    /// Half a turn stands the hat on its head, so that things can go in and come out at the top. V3
    /// relies on the default height and size, while V5, V6 and V8 pass their own.
    /// </summary>
    static Node Upturned(float x, float y = -130, float size = 440) => Pic(Hat, x, y, size).Turned(180).Floating();

    /// <summary>
    /// Follows one cake: Bear holds it whole, then Fox does, then Fox eats a slice, and at last he
    /// holds only crumbs. The pictures show what the words hide, so a line and its view must stay
    /// together.
    /// </summary>
    public Node V4()
    {
        // Inside this method these two stand both figures on Feet, at size 1.35 unless told
        // otherwise, and the local Fox hides the one that V3 calls. Neither can dress anybody, so
        // the last picture calls Friend directly to give Bear the hat.
        static Node Bear(float x, Pose pose, float size = 1.35f, Sprite? holds = null) => Friend("bear", x, pose, size, Feet, holds);
        static Node Fox(float x, Pose pose, float size = 1.35f, Sprite? holds = null) => Friend("fox", x, pose, size, Feet, holds);
        // The opening picture has no speaker; each later entry is speaker, line and view. In the
        // opening, AsOne joins the bench and its sitters, so that Sized and At scale and lift them
        // together and nobody slides off the seat.
        return TalkInPictures(
            View(Place.Street, Mood.Evening, 1.7f, 0, 60, AsOne(Stretched("scenery/bench", 0, -230, 780, 640),
                Friend("bear", -160, Pose.Sit, .66f, -330).Feels(Feeling.Content), Friend("fox", 170, Pose.Sit, .64f, -330).Feels(Feeling.Content)).Sized(1.65f).At(0, 235)),
            ("bear", "Fox, can you make my cake disappear?", View(Place.Street, 1.2f, 0, 60, Bear(-400, Pose.Hold, holds: "🎂").Feels(Feeling.Shy), Fox(400, Pose.Mouth).Feels(Feeling.Happy))),
            ("fox", "Of course! Close your eyes.", View(Place.Street, Mood.Day, 1.5f, Bear(-460, Pose.Eyes).Feels(Feeling.Asleep), Fox(330, Pose.Hold, holds: "🎂").Feels(Feeling.Happy))),
            ("bear", "I can hear the magic. It's going munch, munch.", View(Place.Street, Mood.Day, 1.8f, Fox(360, Pose.Eat, 1.55f, "🍰").Feels(Feeling.Yummy), Bear(-420, Pose.Eyes, 1.5f).Feels(Feeling.Asleep))),
            ("fox", "Open your eyes! The cake is gone!", View(Place.Street, 1.3f, 0, 60, Bear(-460, Pose.Mouth).Feels(Feeling.Surprised), Fox(360, Pose.Cheer).Feels(Feeling.Chews))),
            ("bear", "Wonderful! Now it will appear again, won't it?", View(Place.Street, Mood.Day, 1.6f, Bear(-400, Pose.Beg, 1.5f).Feels(Feeling.Happy), Fox(400, Pose.Head, 1.3f).Feels(Feeling.Worried))),
            ("fox", "Er … it won't appear today.", View(Place.Street, Mood.Day, 2, Fox(0, Pose.Hold, 1.55f, "crumbs").Feels(Feeling.Shy).OnFace(Oval(0, 0, 1, 1, Color.White, "#FFE9D6"), .16f, .17f))),
            ("bear", "Then your lunch will disappear, too. I'm a magician now!",
                View(Place.Street, Mood.Day, 1.4f, Friend("bear", -360, Pose.Eat, 1.2f, Feet, "🥪", Hat).Feels(Feeling.Yummy), Fox(420, Pose.Head).Feels(Feeling.Surprised))));
    }

    // The magician's table is nearly empty until its word is read.
    public Node V5()
    {
        // hat, rose, empty and dark each stand in a waiting scene and are named again by an
        // Instead, which needs the very same object; a node built alike would not be the one on
        // show. In dark, the dim figures stand at -700, -270 and 160, just where the lit friends
        // appear, so the lights seem to go on.
        Node hat = AsOne(Desk(), Pic(Hat, -240, -30, 500).Floating(), Pic(Wand, 90, -170, 260)), calls = Conjurer(-560, Pose.Beckon, 1.3f),
            rose = AsOne(Desk(), Pic("🌹", -220, 250, 420), Upturned(-220, -60, 420)), empty = AsOne(Desk(), Upturned(-220, -60, 420)),
            dark = AsOne(Box(0, 0, 1960, 1120, 0, "#1A1238B0"), AsOne(new[] { ("bear", -700f), ("panda", -270), ("rabbit", 160) }.Select(who => Pic(Doing(who.Item1, Pose.Clap), who.Item2, -110, 700).Lit("#6A5A92").Bobs(0, 30, .3f).Bobs(0, 30, .8f))),
                Box(-250, -410, 1300, 200, 40, "#5C1F3C", "#3C142E"));
        static Node Party(float zoom, params IEnumerable<IPiece?> with) => Stage(zoom, with);
        // Each call builds a new desk, so an answer can put one back after the Instead has taken
        // away the group that held the old one.
        static Node Desk() => AsOne(Box(-180, -350, 640, 170, 30, "#7A4FC0", "#54309A"), Pic("⭐", -180, -345, 120), Box(-180, -250, 720, 44, 20, "#FFD15C", "#E0A02E"));
        // Has the place and size of the last box in dark, so the seats keep still and only change
        // colour.
        static Node Row() => Box(-250, -410, 1300, 200, 40, "#D93A48", "#9C2230");
        // A ToRead gives the word, four choices, the clue, the reply, the waiting scene and then
        // what the right answer brings. The word must be among its choices in the same spelling.
        // The last two numbers of Moves are start and length: Mouse waits at 1200, beyond the
        // right edge, and comes to 80 between .1 and .9.
        return AskOnPages(Place.Theatre, "pip",
            ToRead("magician", ["dove", "audience", "magician", "assistant"], "He has a wand, and his hat is too big.", "The magician! And his name is Fox.",
                Party(1.2f, hat),
                new Instead { of = hat }, Friend("fox", -260, Pose.Cheer, 1.5f, Feet, Wand).OnFace(Pic(Hat, 0, 0, 0), -.2f, .95f)),
            ToRead("assistant", ["assistant", "audience", "magician", "dove"], "She carries his things and helps him.", "The assistant! She knows all his tricks.",
                Party(1.5f, calls),
                Friend("mouse", 1200, Pose.Carry, 1.7f, Feet, "📦").Moves(80, Feet, .1f, .8f)),
            ToRead("audience", ["assistant", "magician", "dove", "audience"], "They sit, watch and clap.", "The audience! Clap, clap, clap.",
                House(1.7f, dark).Stays(),
                new Instead { of = dark },
                Friend("bear", -700, Pose.Clap, 1.1f, -480).Meant(), Friend("panda", -270, Pose.Clap, 1.1f, -480).Meant(), Friend("rabbit", 160, Pose.Clap, 1.15f, -480).Meant(), Row()),
            ToRead("dove", ["audience", "dove", "assistant", "magician"], "She's white, and she says coo.", "The dove! She lives in a hat.",
                // Her tail shows already.
                Party(1.4f, Pic("white feather", 45, 415, 250).Turned(-50).Wobbles(14, .4f).Wobbles(14, 1.2f), Conjurer(-260, Pose.Listen, 1.35f)),
                Pic(Dove, -700, -170, 380).Moves(-640, 190, .1f, .8f), Upturned(-700, -230, 330)),
            ToRead("appear", ["appear", "disappear", "clap", "melt"], "First nothing, then a rose! What did it do?", "It appeared! It smells of magic.",
                Party(1.6f, empty, Friend("mouse", -680, Pose.Ask, 1.5f, Feet)),
                new Instead { of = empty }, Desk(), Pic("🌹", -220, -30, 420).Moves(-220, 260, .1f, .6f), Upturned(-220, -60, 420)),
            ToRead("disappear", ["clap", "appear", "disappear", "bow"], "First a rose, then only smoke!", "It disappeared! Where is it now?",
                Party(1.3f, rose),
                new Instead { of = rose }, Desk(), Pic("smoke", -220, 290, 460), Upturned(-220, -60, 420), Pic("🌹", -800, 60, 330).Turned(20), Friend("mouse", -690, Pose.Shrug, 1.4f, Feet)));
    }

    // What is right flies into a large hat, and something comes out of it that nobody has ordered.
    public Node V6()
    {
        // a, b and c are the places for things, and middle is where the hat is. Every question
        // fills all three places, and the right thing lies at c, b, a, c and b in turn.
        const float a = -680, b = 430, c = 775, middle = -60;
        static Node Other(string name, float x) => Kit.Other(name, Look(name), x, -200, 340);
        // A name without an arm of its own shows the cake, so a new thing must be added here.
        static Sprite Look(string name) => name switch { "dove" => Dove, "flowers" => "💐", "rabbit" => "🐇", "balloon" => "🎈", "present" => "🎁", "ice cream" => "🍨", _ => "🎂" };
        static Node Brim() => Upturned(middle, -320, 540);
        // The thing is listed between Fox and the brim, so the hat covers its lower end and it
        // seems to stick out.
        static Node Holds(Sprite thing, float size = 330) => AsOne(Friend("fox", middle, Pose.Cheer, 1.4f, -390), Pic(thing, middle, -60, size), Brim());
        static Node Show(Backdrop place, float zoom, Node fox, params IEnumerable<IPiece?> with) => View(place, zoom, 0, 40, [Spotlight(middle, 900), fox, .. with]);
        // It jumps into the hat first.
        static Node Found(string name, float x, Node fox, params IEnumerable<IPiece?> does) => Spot(name, x, -200, 340, 360, Pic(Look(name), x, -200, 340),
            [new Instead { of = fox }, .. does, Pic(Look(name), x, -200, 340).Floating().Moves(middle, 330, .1f, .35f).Moves(middle, -60, .45f, .2f).Leaves(.6f).Sounds("fx:whoosh", .1f), Pic("✨", middle + 350, 170, 240).Comes(.6f), Pic("✨", middle + 480, 400, 200).Comes(.7f)]);
        // Fox stands at -640 here, almost on place a at -680, so what lies there must go first:
        // hence the Instead for cake in the first question and for present in the last. In the
        // rabbit's question the tapped thing itself lay there.
        static Node Aside(Pose pose, Feeling feels = Feeling.Surprised) => Friend("fox", -640, pose, 1.3f, Feet).Feels(feels);

        // scarf, umbrella, hat, sock and glove are what Found swaps out. Each contains the brim,
        // so every call of Found brings a new Brim(), or the hat would vanish with the old group.
        Node scarf = Holds(Scarf), umbrella = Holds("☂️"), hat = AsOne(Friend("fox", middle, Pose.Ask, 1.4f, -390), Brim()), sock = Holds("🧦"), glove = Holds("🧤"),
            cake = Other("cake", a), present = Other("present", a), dove = Other("dove", b);
        // The answer must equal the name given to Found. Found lifts the tapped picture over the
        // hat until .45, drops it and takes it away at .6; dove, flowers, rabbit and big cake come
        // at that same .6, so change these times together. On a right tap C10_L06_V6 also puts the
        // card's sprite into topImg.
        return AskedCards.AskOnPages(new C10_L06_V6(), Place.Circus, "mouse",
            new("It will get wings and fly away.", "dove", Show(new(Place.Circus), 1.1f, scarf, cake, Other("balloon", b),
                Found("dove", c, scarf, new Instead { of = cake }, Aside(Pose.Head), Pic(Dove, middle, -60, 560).Comes(.6f).Moves(middle, 150, .6f, .7f), Brim())), "The scarf turned into a dove!")
            { Wrong = "That has no wings." },
            new("It will stand in a vase and smell lovely.", "flowers", Show(new(Place.Garden), 1.4f, umbrella, Other("balloon", a), Other("dove", c),
                Found("flowers", b, umbrella, Friend("fox", middle, Pose.Cheer, 1.4f, -390).Feels(Feeling.Happy), Pic("💐", middle, -70, 380).Comes(.6f), Brim(),
                    AsOne(new[] { -830f, -520, 330, 580, 830 }.Select((x, i) => Pic("🌹", x, 640, 230).Turned(i * 50).Moves(x, 420 - i % 2 * 130, i * .12f, .9f))))).Stays(), "Now it's raining roses.")
            { Wrong = "That doesn't go into a vase." },
            new("Two long ears will come out.", "rabbit", Show(new(Place.Meadow), 1.2f, hat, dove, Other("ice cream", c),
                Found("rabbit", a, hat, Aside(Pose.Mouth), Friend("🐇", middle, Pose.Cheer, 1.9f, -330).Meant().Comes(.6f).Moves(middle, -190, .6f, .4f), Brim())), "She waited for an hour.")
            { Wrong = "Where are the long ears?" },
            new("It will get bigger and bigger and go up.", "balloon", Show(new(Place.Street), 1.5f, sock, Other("flowers", a), Other("present", b),
                Found("balloon", c, sock, Brim(),
                    Group("flies", middle, -420, 0, 0, Friend("fox", 0, Pose.Hold, 1, -290, "🎈").Floating().Meant().Feels(Feeling.Surprised)).Moves(middle, 180, .5f, .9f))), "Hold it! Too late.")
            { Wrong = "That can't fly on a string." },
            new("Somebody will blow out the candles on it.", "cake", Show(new(Place.Party), 1.3f, glove, present, Other("ice cream", c),
                Found("cake", b, glove, new Instead { of = present }, Pic("🎂", middle, 80, 620).Floating().Comes(.6f), Brim(), Pic("smoke", middle, 430, 200).Comes(1.4f),
                    Friend("fox", -640, Pose.Mouth, 1.35f, Feet).FacingRight())), "One, two, three, blow!")
            { Wrong = "Candles? Not on that!" });
    }
}
