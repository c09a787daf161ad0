/*
 * Builds the node trees of the stages V5 to V9: a guessing game with covered eyes, a quiz about
 * the five senses, a talk in pictures, a spelling exercise and a longer quiz. The public methods
 * describe their scenes and hand them to builders such as AskOnPages, TalkInPictures or SpellThem,
 * whose node they return. Small static helpers draw what comes back in several places, and make
 * new nodes whenever they are called. Later pieces of a scene lie over earlier ones, so their
 * order belongs to the picture. In the quizzes the second text of a page is the name of its right
 * spot, so both must change together. Signs and FivePlaces are shared tables that are read by
 * index.
 */
namespace Kestova.Camps;

// Whoever guesses with covered eyes is wrong sooner or later, and Fox is always wrong.
public sealed partial class C11_L14
{
    // Its top is far above the picture.
    static Node TallTree(float x) => Near("oak", x, 1190, 3600);

    // How something tastes shows on a face.
    static Node Taste(string name, string who, Feeling feeling, float x, params IEnumerable<IPiece?> found)
    {
        // Face() is called twice because the spot takes one picture for the time before the answer
        // and another for the time after it, and these are two separate nodes. What is passed as
        // found comes after the second face, so it belongs to the answered state only.
        return Spot(name, x, 20, 380, 380, Face(), [Face(), .. found]);

        // The circle stands at x, but the friend in it is placed at 0, because places inside the
        // circle count from its middle. With 376 in a spot of 380 the circle stays 2 inside the
        // edge on all sides.
        Node Face() => Round(x, 20, 376, Friend(who, 0, Pose.Stand, .9f, -410).Feels(feeling));
    }

    /// <summary>
    /// The pages come first, because both the spoken replies and AskOnPages need them. The right
    /// spots are made by Found, whose Uncovered changes the picture by watching the part, so here
    /// the scenes depend on the part's answerNum and isCanClick.
    /// </summary>
    public Node V5()
    {
        // The number given to Found must be the index of its page, since Uncovered compares it
        // with answerNum. For the snail it is 1: once answerNum is 1 and clicking is allowed, the
        // page counts as asked, and "found" replaces "waits" when clicking is locked or answerNum
        // goes past 1. If a page is moved or put in between, the numbers after it have to follow,
        // or a picture changes at the wrong question.
        QuestionPage[] pages =
        [
            new QuestionPage("Who can't hide her ears?", "rabbit", View(Place.Forest, Mood.Day, 1.4f,
                // Something of each of them looks out.
                Hides("bear", -690, Pic("🎩", -690, -80, 250)), Hides("pip", -230, Pic("☂️", -230, -70, 300)),
                Found(0, "rabbit", 230, -130, 420, 560, InABush(230, Friend("rabbit", 230, Pose.Stand, .48f, -350)), AsOne(Friend("rabbit", 230, Pose.Cheer, 1, -270), Near("bush", 230, -270, 460))),
                Hides("mouse", 690, Pic("🎈", 690, -40, 280))), "Right! They're longer than her arms."),
            // So near that a snail is as large as a toadstool.
            new QuestionPage("Who carries a smooth house?", "snail", View(Place.Forest, Mood.Day, 2.6f,
                Found(1, "snail", -60, -120, 560, 520, Friend("🐌", -60, Pose.Stand, 1.3f, -400), AsOne(Guesser("panda", 470, Pose.Stand, 2.4f, -1050), Friend("🐌", -60, Pose.Cheer, 1.3f, -400))),
                Other("ladybird", "🐞", -640, -250, 300), Other("toadstool", "🍄", 790, -190, 420)), "Knock, knock!").Or("🐸"),
            new QuestionPage("Whose fingers are sticky?", "bear", View(Place.Forest, Mood.Day, 1.3f,
                Guesser("panda", -640, Pose.Hold, 1.1f, -400),
                Spot("rabbit", -230, -130, 360, 560, Friend("rabbit", -230, Pose.Hold, 1, -400, "🥕")),
                Found(2, "bear", 240, -80, 460, 640, Friend("bear", 240, Pose.Hold, 1.25f, -400, "🍯"),
                    AsOne(Friend("bear", 240, Pose.Cheer, 1.25f, -400).Dressed(hands: "#F5A623").Feels(Feeling.Yummy), Pic(EmptyPot, 20, -330, 190).Turned(80), Pic(EmptyPot, 480, -330, 190).Turned(-80), Pic("🐝", -120, 350, 140), Pic("🐝", 590, 330, 140))),
                Spot("pip", 760, -130, 360, 560, Friend("pip", 760, Pose.Hold, .9f, -400, "🧀"))), "Honey for breakfast, lunch and dinner!").Or(Spot("fox", 0, Friend("fox", 0, Pose.Hold, 1, -400, "🍪"))),
            new("Who felt so rough and didn't say a word?", "tree", View(Place.Forest, Mood.Evening, 1.2f,
                Spot("dad", -560, -130, 380, 560, Friend("dad", -560, Pose.Sing, .95f, -400)),
                Found(3, "tree", 200, 40, 460, 900, TallTree(200), AsOne(TallTree(200), Guesser("panda", -30, Pose.Hug, 1, -400).FacingRight(), Pic("❤️", 260, 200, 190))),
                Spot("snail", 740, -220, 360, 380, Friend("🐌", 740, Pose.Stand, .85f, -400))), "It was a very friendly tree."),
        ];
        // The replies are taken in page order, so the sound at an index belongs to the page at
        // that index. Reply can be left out of a page, as the first one in V9 shows, but here it
        // is read from all four, so a new page needs one too.
        var part = new C11_L14_V5 { rightAudioList = Spoken(pages.Select(page => page.Reply!)) };
        // Five spoken scenes lead to four questions. After the invitation they follow the order of
        // the pages: the second is about the rabbit, the third about the snail, the fourth about
        // the bear and the fifth about the tree. They tell the answers beforehand, so a changed
        // question needs its scene changed as well.
        return AskOnPages(part, Place.Forest,
            [
                (("panda happy", "Let me touch your ears! I'll recognise you all."),
                    View(Place.Forest, Mood.Day, 1.4f, Guesser("panda", -300, Pose.Cheer, 1.45f, -430), Friend("rabbit", 270, Pose.Hush, 1.15f, -400), Friend("bear", 660, Pose.Mouth, 1.15f, -400))),
                (("panda", "Long ears, soft nose … Rabbit!"),
                    View(Place.Forest, Mood.Day, 1.9f, Friend("rabbit", 150, Pose.Stand, .95f, -400).Feels(Feeling.Laughs), Guesser("panda", -290, Pose.Point, 1.42f, -400).AtIt())),
                (("panda", "Something small and smooth, and a wet foot … Snail!"),
                    View(Place.Forest, Mood.Day, 1.7f, Pic("🪨", 310, -300, 760), Guesser("panda", -230, Pose.Point, 1.5f, -430).FacingRight(), Friend("🐌", 275, Pose.Cheer, .7f, -60).FacingRight())),
                (("panda", "Sticky fingers! Who has been at the honey?"),
                    View(Place.Forest, Mood.Day, 1.5f, HandInHand(), Stroke("M -160 70 V 130 M -130 70 V 200 M -102 70 V 110", 20, "#FFC03A", "#F09A1A"), Pic("🍯", 690, -260, 330), Pic("🐝", 660, 130, 190))),
                (("panda", "Rough and very tall. Is it Dad?"),
                    View(Place.Forest, Mood.Evening, 1.3f, TallTree(330), Guesser("panda", 90, Pose.Hug, 1, -400).FacingRight(), Friend("dad", -480, Pose.Laugh, .95f, -400))),
            ], pages);

        // The bush comes after the one who hides, so it covers them. Turned round, the whole
        // friend would be seen in front of it.
        static Node InABush(float x, Node who) => AsOne(who, Near("bush", x, -250, 460));

        // A spot for a wrong guess: it has one picture and no second one to change to. The picture
        // is placed in the scene and not in the spot, which is why callers give the same x twice,
        // once for the spot and once inside seen.
        static Node Hides(string name, float x, Node seen) => Spot(name, x, -130, 420, 560, InABush(x, seen));

        // Panda and Bear are built as a pair, so Guesser can't be used for Panda. The two are
        // changed afterwards, looked up by the names that were given to Together.
        static Node HandInHand()
        {
            var both = Together("bear", Pose.ShakeHands, "panda", -120, 1.45f, -410);
            Blind(both["panda"]);
            // The same colour is on Bear's hands when he is found on the third page. Change both
            // together, or the hint no longer fits the answer.
            both["bear"].Dressed(hands: "#F5A623");
            return both;
        }

        // This script only speaks when somebody is found.
        static Node Found(int answer, string name, float x, float y, float width, float height, Node waits, Node found) => Spot(name, x, y, width, height, waits, found).With(new Uncovered { Answer = answer });
    }

    /// <summary>
    /// Five pages for a LookThenTap. The right spots have further pieces after their first picture,
    /// which show what comes of the answer. The last page goes on to a scene of its own through
    /// Then, where the five senses from its sheet are used by five friends.
    /// </summary>
    public Node V6()
    {
        // Kept in a variable because the blindfold page needs this very node twice: as a piece of
        // the view, and as the one that Instead refers to. A second Panda built for Instead would
        // not be the one in the picture. He wears the hat and the gloves himself, so their spots
        // hold only an empty AsOne() and serve as areas over him.
        var panda = Blind(Friend("panda", 40, Pose.Stand, 1.3f, -420, wears: "🎩").Dressed(hands: "#8E5CF0"));
        // Shared in the same way: he stands in the coffee scene, and the Instead in the "bitter"
        // spot points to him. The Dad who follows there has the same place and size, so a change
        // here must be made there too.
        var dad = Friend("dad", -650, Pose.Mouth, 1, -440).Feels(Feeling.Surprised);
        // On the blindfold page three areas lie over one Panda and must not overlap. From their
        // middles and heights the hat reaches from 240 to 440, the blindfold from -5 to 225 and
        // the gloves from -305 to -75. Only 15 are left between hat and blindfold, so neither can
        // grow much.
        return AskOnPages(new LookThenTap(), Place.Garden, "mouse",
        new("Who is smelling something sweet?", "smell", View(Place.Garden, Mood.Day, 1.6f,
            Spot("look", -640, Friend("owl", -640, Pose.UseATelescope, 1.1f, -400)),
            Spot("smell", 60, -80, 640, 640, Pic($"{NoseInARose} fox", 60, -40, 760),
                Friend("fox", -130, Pose.Jump, 1.25f, -400).Feels(Feeling.Surprised), Pic("🌹", 230, -60, 460), Friend("🐝", 260, Pose.Cheer, .7f, 130).Comes(.1f)),
            Spot("listen", 720, Friend("rabbit", 720, Pose.Listen, 1.05f, -400))), "And a bee says: excuse me!"),
        new("Who is touching a friend, very gently?", "touch", View(Place.Meadow, Mood.Day, 1.8f,
            Spot("sing", -620, Friend("bear", -620, Pose.Sing, 1, -400)),
            Spot("touch", 40, -80, 700, 640, Pic(Touch, 20, 20, 880),
                Pic(Touch, 20, 20, 880).Wobbles(3, .2f), Pic("❤️", 400, 330, 190).Comes(.3f)),
            Spot("listen", 700, Friend("fox", 700, Pose.Listen, 1, -400))), "Touch her gently! Snail is shy."),
        new("Panda can't see anything. What's over his eyes?", "blindfold", View(Place.Garden, Mood.Day, 1.3f,
            panda,
            // He wears all of them.
            Spot("hat", 40, 340, 420, 200, AsOne()), Spot("gloves", 40, -190, 620, 230, AsOne()),
            Spot("blindfold", 40, 110, 560, 230, AsOne(), new Instead { of = panda }, Near("cherry", 300, 40, 940), Friend("panda", 70, Pose.Hug, 1.2f, -400).FacingRight().Feels(Feeling.Surprised), Pic(Scarf, -330, -300, 300).Floating())), "Take off the blindfold, Panda! That's a tree!"),
        new("Bear has tried Dad's bitter coffee! Which face is he pulling?", "bitter", View(Place.Kitchen, Mood.Day, 1.7f,
            dad, Laid(-200, "#F7C58F"), Pic(Coffee, -400, -220, 290),
            Taste("sweet", "bear", Feeling.Yummy, -50),
            Taste("bitter", "bear", Feeling.Salty, 345, new Instead { of = dad }, Friend("dad", -650, Pose.Point, 1, -440).AtIt().FacingRight().Feels(Feeling.Happy),
                Laid(-200, "#F7C58F"), Lump(-440, -118, .1f), Lump(-350, -118, .5f), Lump(-395, -78, .9f), Pic(Coffee, -400, -220, 290)),
            Taste("sleepy", "bear", Feeling.Asleep, 740)), "Coffee tastes bitter without sugar."),
        new QuestionPage("Seeing is one. Hearing is one. What are they?", "sense", View(Place.Garden, Mood.Day, 1.2f,
            OnASheet("fruit", "bear", -610, i => ((string[])["🍎", "🍌", "🍐", "🍇", "🍓"])[i]), OnASheet("sense", "owl", 0, i => Signs[i]), OnASheet("toys", "fox", 610, i => ((string[])["🧸", "🪁", "⚽", "🥁", "🪀"])[i])), "Five senses! You've got them, too.").Then(
            View(Place.Garden, Mood.Day, 1.2f, FiveFriends())));

        // Sugar for his cup.
        static Node Lump(float x, float y, float at) => Box(x, y, 56, 50, 9, "#FFFFFF", "#D3DCEE").Comes(at);

        // Five pictures on a sheet, and somebody looks over it.
        static Node OnASheet(string name, string who, float x, Func<int, Sprite> five)
        {
            // Two sheets are built, one for before the answer and one for after it, so five is
            // asked ten times in all. It has to give the same picture for the same index, or the
            // sheet would change when it is tapped.
            return Spot(name, x, -20, 560, 640, Sheet(), Sheet());

            // The places count from the middle of the paper, which lies at -110, hence at.Y - 110.
            // For the sheet at x = 0 the second picture comes to (150, 40). With its size of 180
            // it reaches up to 130, and the paper ends at 160, so it stays inside the edge of 14.
            Node Sheet() => AsOne(
                [Friend(who, x, Pose.Stand, 1.5f, -400), Box(x, -110, 560, 540, 36, "#FFFDF5", "#F3E3C0").Edged(14, "#E0A86E"),
                    .. FivePlaces.Select((at, i) => Pic(five(i), x + at.X, at.Y - 110, 180))]);
        }
    }

    /// <summary>
    /// The order is fixed, because others count on it. FiveFriends hangs Signs[i] at (i - 2) * 350,
    /// so Signs[0] is at -700 above the owl and Signs[4] at 700 above the mouse. V9 takes numbers
    /// 2, 1 and 4 for its posts, and there 1 has to be the ear, the right answer to the radio
    /// question.
    /// </summary>
    static readonly Sprite[] Signs = ["👁️", "👂🏻", "👃🏻", Tongue, "✋🏻"];

    /// <summary>
    /// Laid out like the five on a die: two above, one in the middle, two below, measured from the
    /// middle of the sheet. Their number has to fit the lists of pictures, for a sixth place would
    /// ask for index 5, which none of them has.
    /// </summary>
    static readonly Vector2[] FivePlaces = [new(-150, 150), new(150, 150), new(0, 0), new(-150, -150), new(150, -150)];

    // Each of them uses the sense that hangs above.
    static Node FiveFriends() => AsOne(new[]
        {
            Friend("owl", -700, Pose.UseATelescope, 1, -380), Friend("rabbit", -350, Pose.Listen, .85f, -380), Friend("fox", 0, Pose.Nose, .87f, -380),
            Friend("bear", 350, Pose.Eat, .82f, -380, "🍭"), Friend("mouse", 700, Pose.Point, 1.3f, -380).AtIt(),
        }.SelectMany((friend, i) => new[] { Medal(Signs[i], (i - 2) * 350, 300, 240), friend }));

    /// <summary>
    /// One sense on a signpost, to be tapped as an answer. The spot is as wide as the medal, 320,
    /// so posts must stand further apart than that. V9 sets them 340 apart, which leaves 20 between
    /// two areas.
    /// </summary>
    static Node OnAPost(string name, Sprite sense, float x)
    {
        return Spot(name, x, -100, 320, 600, Sign(), Sign());

        // The post ends at -110 and the medal begins at -160, so they overlap by 50. The medal
        // comes second and hides the end of the post.
        Node Sign() => AsOne(Box(x, -260, 34, 300, 8, "#B97F4B"), Medal(sense, x, 0, 320));
    }

    /// <summary>
    /// The first view has no line, and then each line brings its own. In the scene with the open
    /// box the jam is drawn in two pictures with the same place and size, JamInside before the
    /// rabbit and OpenJam after her, so that her hand is between them. Move or resize them only
    /// together, and keep the rabbit in the middle of that order.
    /// </summary>
    public Node V7() => TalkInPictures(
        View(Place.Market, Mood.Day, 1.5f, Together("rabbit", Pose.Hug, "zarir", 0, 1.2f, -400), Friend("pip", 640, Pose.Laugh, 1.1f, -400)),
        ("zarir happy", "Here's a blindfold. Put your hand in!",
            View(Place.Market, Mood.Day, 1.4f, Friend("zarir", -480, Pose.Hold, 1.3f, -400, Scarf), Box(80, -190, 520, 420, 20, "#E0A86E", "#B97F4B"),
                Oval(80, -170, 230, 210, "#4A2E1C"), Text("?", 130, 80, -160, 200, color: Color.White, weight: 800), Friend("rabbit", 600, Pose.Think, 1.25f, -400))),
        ("rabbit scared", "It's cold and sticky … Eek! Is it a monster?",
            // One side of the box is open for us.
            View(Place.Market, Mood.Day, 1.8f, Box(-250, -130, 900, 560, 20, "#8A5F3C", "#6B4229"), JamInside(-100, -90, 380),
                Guesser("rabbit", 330, Pose.Point, 1.45f, -420).AtIt(), Pic(OpenJam, -100, -90, 380),
                Box(-250, -365, 980, 190, 14, "#E0A86E", "#B97F4B"), Box(-715, -150, 50, 620, 10, "#E0A86E", "#B97F4B"),
                Thinks("monster", 740, 330, 420))),
        ("zarir", "Maybe it's a monster's tongue!",
            View(Place.Market, Mood.Evening, 2, Friend("zarir", -230, Pose.Cheer, 1.5f, -440).Feels(Feeling.Laughs), Thinks("monster", 400, 60, 1000), Pill("tongue", 400, -20, 110, 190, "#FF7F9A"))),
        ("rabbit", "Does it smell? … Strawberry?",
            View(Place.Market, Mood.Day, 1.9f, Guesser("rabbit", -270, Pose.Bow, 1.5f, -420).FacingRight(), Pic(JamJar, 230, -220, 380), Scent(330, 0, "#E24A60D0"), Thinks("🍓", 660, 300, 440).Comes(.5f), Friend("pip", 740, Pose.Think, .9f, -400))),
        ("rabbit yummy", "It tastes like jam!",
            View(Place.Market, Mood.Day, 1.6f, Friend("rabbit", -330, Pose.Drink, 1.45f, -420, $"{Spoon}/#D93A4F"), Pic(JamJar, 190, -230, 380), Friend("zarir", 640, Pose.Head, 1.15f, -400).Feels(Feeling.Worried))),
        ("zarir sad", "That was my breakfast.",
            View(Place.Market, Mood.Day, 1.7f, Friend("zarir", -120, Pose.Cry, 1.45f, -420), Oval(740, -385, 400, 70, "#D93A4F", "#A92238"), Pic("🍞", 350, -230, 330), Pic(JamJar, 690, -260, 380).Turned(-90))));

    // He sees nothing, and what has been found stands on his head: each thing sways with the one below it.
    static Node OnZarirsHead(Place place, float size, string sees, params Sprite[] things)
    {
        // He is built at 0, so that the height of the tower can be counted from where he sits. The
        // group at the end takes both to their place in the scene. Callers choose a smaller size
        // for a higher tower: 1.15 for one thing, .9 for two and .73 for three.
        var zarir = Guesser("zarir", 0, Pose.SitOnTheGround, size, 0);
        // Things and the steps between them are measured by this part of his height, so the tower
        // shrinks and grows with him. It starts as an empty node, so that the topmost thing can be
        // wrapped like the others, with nothing on it.
        var (head, tower) = (zarir.Height * .55f, AsOne());
        // Things are named from the bottom up but wrapped from the top down. With honey, vase and
        // rose, the rose is wrapped first, then the vase takes that group in, and the honey takes
        // in both. So the honey is the outermost group, and when it sways it carries the rest.
        // Each group inside another sits .7 of a head higher than the one that holds it.
        foreach (var thing in things.Reverse())
            tower = Group("on it", 0, head * .7f, 0, 0, tower, Pic(thing, 0, head * -.36f, head)).Wobbles(4, .2f, .35f).Wobbles(4, 1.3f, .35f);
        // This replaces the .7 of a head that the outermost group was built with, for the lowest
        // thing rests on him and not on another thing. In parts of his height it is .93 + .4 * .55
        // = 1.15. The picture hangs .36 * .55, about .2, below that, so its middle is at about
        // .95, near the top of his head.
        tower.Position = new(0, zarir.Height * .93f + head * .4f);
        // He and the tower are in one group, so its swaying adds to that of the things, and they
        // don't come apart. The friend who watches is outside it and isn't moved by it.
        return View(place, Mood.Day, 1.5f, Group("balance", -200, -410, 0, 0, zarir, tower).Wobbles(4, .1f, .35f).Wobbles(4, 1.2f, .35f), Friend(sees, 520, Pose.PointUp, 1.1f, -410).Feels(Feeling.Surprised));
    }

    // Three of a kind in a row, to walk on.
    static Node Way(string name, Sprite of, float x, params IEnumerable<IPiece?> found)
    {
        // The row is built once for before the answer and once for after it. Three ways lie side
        // by side in V9, 610 apart, and with a width of 580 their areas leave 30 between them.
        return Spot(name, x, -230, 580, 340, Row(), [Row(), .. found]);

        // The three stand 180 apart around x: for 610 they are at 430, 610 and 790. At a size of
        // 240 they overlap by 60, so the way has no gaps.
        Node Row() => AsOne(new[] { -180, 0, 180 }.Select(aside => Pic(of, x + aside, -265, 240)));
    }

    // What somebody tastes is in a hand, and how it tastes is on the face.
    static Node Tasting(string name, Feeling feeling, Sprite taste, float x, params IEnumerable<IPiece?> found)
    {
        // Panda is built twice, for before and after the answer. At a width of 560 the spots need
        // more than that between their middles. V9 takes 600, which leaves 40.
        return Spot(name, x, 60, 560, 620, Panda(), [Panda(), .. found]);

        // As in Taste, the places inside count from the middle of the circle: the 70 moves Panda a
        // little to the right in it, wherever x is.
        Node Panda() => Round(x, 80, 560, Friend("panda", 70, Pose.Hold, .95f, -325, taste).Feels(feeling));
    }

    /// <summary>
    /// Words and scenes are matched by their order: the first scene belongs to "rough", the second
    /// to "smell", the third to "touch", so move them in both lists. The order of calls counts too.
    /// Coloured paints all the letters first, and only then does WithLettersBeside give the cards
    /// their own colour. The other way round, the cards would be painted over.
    /// </summary>
    public Node V8() => WithLettersBeside(SpellThem(
        (Taught("rough", "Rough! Ouch, says the hand.", "Grandpa's chin feels like this."), "ae"),
        (Taught("smell", "Smell! And what's for dinner?", "What does your nose do?"), "ai"),
        (Taught("touch", "Touch! Tickle, tickle.", "What do your fingers do?"), "ek")).AndThere(
        (WithLetters(Place.Kitchen), WithALetter("#A9D3EA",
                AsOne(Grandpa(), Friend("panda", -560, Pose.Think, 1.25f, -330).FacingRight()), AsOne(Grandpa(), Friend("panda", -310, Pose.Point, 1.25f, -390).AtIt().FacingRight())),
            View(Place.Kitchen, Mood.Day, 1.9f, Unshaven(Friend("grandpa", 330, Pose.Stand, 1.9f, -700).Feels(Feeling.Content)), Friend("panda", -330, Pose.Point, 1.6f, -790).FacingRight().Feels(Feeling.Surprised))),
        (WithLetters(Place.Park), WithALetter("#FFC9D6",
                AsOne(Friend("fox", -420, Pose.Think, 1.3f, -260).FacingRight(), Pic("🌹", 245, 110, 430)), Pic($"{NoseInARose} fox", 60, 235, 740)),
            View(Place.Park, Mood.Day, 1.6f, Pic($"{NoseInARose} fox", -200, 20, 940), Thinks("🍲", 560, 260, 480).Comes(.3f))),
        (WithLetters(Place.Meadow), WithALetter("#B5DDB0",
                AsOne(Friend("mouse", -500, Pose.Think, 1.7f, -270).FacingRight(), Snail()), AsOne(Friend("mouse", -250, Pose.Point, 1.7f, -270).AtIt().FacingRight(), Snail())),
            View(Place.Meadow, Mood.Day, 1.6f, Pic(Touch, -20, 10, 1200).Wobbles(3, .2f).Wobbles(3, .8f)))).Coloured("#F2C27E", "#7A4A2B"));
    /// <summary>
    /// Made anew for each call, because the two pictures given to WithALetter are whole scenes of
    /// which only one is seen at a time. He has to be in both at the same place, or he would jump
    /// when they change.
    /// </summary>
    static Node Grandpa() => Unshaven(Friend("grandpa", 190, Pose.Stand, 1.25f, -285));

    /// <summary>
    /// In both pictures of its scene for the same reason as Grandpa: only the mouse seems to move
    /// when the letter makes the scene go on.
    /// </summary>
    static Node Snail() => Friend("🐌", 190, Pose.Cheer, 1, -10).FacingRight();

    // Behind a table on which the letters lie.
    static Node WithALetter(Color cloth, Node first, Node then) =>
        Spelled(0, new WithALetter { first = first, then = then }, first, Later(then), Box(0, -450, 2000, 200, 0, cloth.Darker(.1f)), Laid(-55, cloth)).At(0, -95);

    // The word lies on the left, and beside it, in another colour, the letters to choose from.
    static Node WithLettersBeside(Node spelling)
    {
        // Only children with a SpellPart are touched, since the rows "places" and "cards" are
        // looked up by name in the next step, and other children need not have them.
        foreach (var stage in spelling.Children.Where(child => child.Get<SpellPart>() is not null))
        {
            // Both rows get the same height and size, so that the word and the letters lie on one
            // line. Only x differs: -430 for the word on the left, 475 for the letters on the
            // right.
            foreach (var (row, x) in new[] { (stage["places"], -430), (stage["cards"], 475) }) (row.Position, row.Scale) = (new(x, -262), new(1.06f));
            // Only the cards are painted again. The word keeps the colour that the whole spelling
            // had when it came in.
            stage["cards"].Coloured("#7DB8F2", "#1F3A66");
        }
        // The same node that came in, changed in place, so the caller can go on with either.
        return spelling;
    }

    /// <summary>
    /// Ten questions with a story running through them: after the fourth, sixth and eighth, a scene
    /// shows what is now on Zarir's head. First it is the honey, then the rose on it, and then the
    /// vase between the two. Replies speak of it as well, such as "Three things on your head", so
    /// these pages can't change places freely.
    /// </summary>
    public Node V9()
    {
        // These three are named beforehand because each is used twice: in the view of its page,
        // and as the one that the Instead in the right spot refers to. It must be the same node
        // both times.
        Node fox = Friend("fox", -560, Pose.Beg, 1.4f, -400), mouse = Friend("mouse", -640, Pose.Beg, 1.2f, -400), grandpa = Unshaven(Friend("grandpa", -430, Pose.Stand, 1.4f, -430));
        var quiz = AskOnPages(Place.Park, "grandma",
            new("Panda is tasting three things. Which one is bitter?", "bitter", View(Place.Kitchen, Mood.Day, 1.8f, Laid(-250, "#F7C58F"),
                Tasting("sweet", Feeling.Yummy, "🍭", -600), Tasting("bitter", Feeling.Salty, Coffee, 0, Pic("🐸", 250, -300, 240).Comes(.1f), Pic("❤️", 330, -110, 130).Comes(.5f)), Tasting("sour", Feeling.Sour, "🍋", 600))),
            new QuestionPage("Mouse wants to slide. Which one feels smooth?", "smooth", View(Place.Park, Mood.Day, 1.5f,
                Other("rough", "🌵", -420, -150, 460),
                Spot("smooth", 180, -60, 460, 620, AsOne(Pic("🥚", 180, -90, 600).Floating(), Friend("mouse", 460, Pose.Beg, .9f, -400)), Pic("🥚", 180, -90, 600).Floating(),
                    Friend("mouse", 200, Pose.SitOnTheGround, .8f, 180).Feels(Feeling.Happy).Turns(-30, .3f, .5f).Moves(238, 92, .3f, 1.4f).Moves(430, -390, 2.8f, .6f)),
                Other("stone", "🪨", 740, -220, 380))).Or("🧽"),
            new("Grandpa hasn't shaved. What feels as rough as his chin?", "rough", View(Place.Hills, Mood.Day, 1.4f, grandpa,
                Other("smooth", "🥚", 60, -230, 310), Spot("rough", 400, -150, 440, 440, Pic("🪨", 380, -190, 460), new Instead { of = grandpa }, Unshaven(Friend("grandpa", -330, Pose.Hold, 1.4f, -430, "🪨").Feels(Feeling.Content))), Other("soft", "pillow", 790, -250, 280))),
            new QuestionPage("Don't shake hands now! What's so sticky?", "sticky", View(Place.Market, Mood.Day, 1.4f,
                Other("feather", Feather, -440), Spot("sticky", 160, -130, 480, 500, Pic("🍯", 160, -150, 480), Pic("🍯", 160, -150, 480)), Other("ball", "⚽", 780)), "Honey! It's on Zarir's head now.").Or("🪨").Then(OnZarirsHead(Place.Market, 1.15f, "pip", "🍯")),
            new("Fox must guess without looking! What does he need?", "blindfold", View(Place.Kitchen, Mood.Evening, 1.6f, fox,
                Box(-180, -345, 50, 190, 8, "#B9744A"), Box(820, -345, 50, 190, 8, "#B9744A"), Box(320, -260, 1200, 50, 14, "#E0A06A", "#C98350"), Pic(MudSoup, -110, -130, 310).Floating(),
                Other("hat", "🎩", 160, -120, 250), Spot("blindfold", 480, -125, 370, 300, Pic(Scarf, 480, -140, 430), new Instead { of = fox }, Guesser("fox", -560, Pose.Drink, 1.4f, -400, SpoonOfMud).FacingRight()), Other("gloves", "🧤", 790, -120, 250))),
            new QuestionPage("Your nose can do it, but your ears can't.", "smell", View(Place.Garden, Mood.Day, 1.5f,
                Spot("listen", -400, -120, 380, 560, Friend("panda", -400, Pose.Listen, 1, -400), Friend("panda", -400, Pose.Listen, 1, -400)),
                Spot("smell", 180, -80, 560, 620, Pic($"{NoseInARose} rabbit", 180, -60, 680),
                    Friend("rabbit", 80, Pose.Sneeze, 1.1f, -400), Pic("🌹", 340, -60, 330).Turns(80, .2f, .4f), Pic("💨", 300, 230, 230).Comes(.3f)),
                Spot("sing", 690, -120, 380, 560, Friend("mouse", 690, Pose.Sing, 1.2f, -400), Friend("mouse", 690, Pose.Sing, 1.2f, -400))), "Smell it, Zarir! It's on your head, too.").Then(OnZarirsHead(Place.Garden, .9f, "panda", "🍯", "🌹")),
            new("You may look, but please don't touch! Who is touching?", "touch", View(Place.Museum, Mood.Day, 1.4f,
                Spot("look", -620, -60, 560, 620, AsOne(Friend("owl", -780, Pose.UseATelescope, 1, -400), Shown(-440))),
                Spot("touch", 0, -60, 560, 620, AsOne(Shown(-150), Friend("bear", 120, Pose.Point, 1, -400).AtIt()),
                    Shown(-150, -24), Friend("bear", 120, Pose.Point, 1, -400).AtIt().Feels(Feeling.Scared), Pic("💦", 290, 270, 150).Comes(.4f)),
                Spot("think", 620, -60, 560, 620, AsOne(Shown(480), Friend("mouse", 780, Pose.Think, 1.1f, -400))))),
            new QuestionPage("Bear wants to listen to the radio. Which sense does he need?", "sense", View(Place.Hills, Mood.Evening, 1.2f,
                Friend("bear", -640, Pose.Beg, 1.2f, -400), Pic("📻", -270, -270, 300),
                OnAPost("nose", Signs[2], 90), OnAPost("sense", Signs[1], 430), OnAPost("hand", Signs[4], 770)), "Three things on your head, Zarir! Don't move!").Then(OnZarirsHead(Place.Hills, .73f, "grandma", "🍯", "🏺", "🌹")),
            new QuestionPage("Mouse wants something sweet and sticky.", "sticky", View(Place.Party, Mood.Day, 1.5f, mouse,
                Other("cheese", "🧀", -310, -200, 380),
                Spot("sticky", 200, -100, 460, 580, Pic("🍭", 200, -120, 520), new Instead { of = mouse }, Friend("mouse", 520, Pose.Push, 1.5f, -400).AtIt().Feels(Feeling.Surprised),
                    Pic("🍭", 60, -120, 520).Wobbles(5, .2f).Wobbles(5, 1)),
                Other("lemon", "🍋", 830))).Or("🥕"),
            new("Ouch! Which way is too rough for bare feet?", "rough", View(Place.Beach, Mood.Day, 1.4f,
                Way("soft", "pillow", -610), Way("rough", "🪨", 0, Friend("fox", 0, Pose.Head, 1, -198).Wears(Clothes.Barefoot).Feels(Feeling.Surprised)), Way("smooth", "towel", 610))));
        // The counter needs both the node and the CardQuizPart on it, which is why the quiz was
        // kept in a variable. The node must have that part, for nothing here deals with its
        // absence. The scene ends the story: the vase and a pot lie on their sides, and the rose
        // is on Zarir's face, so it has to fit the things that were stacked before.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Kitchen, Mood.Day, 1.5f, Friend("zarir", 0, Pose.SitOnTheGround, 1.4f, -400).OnFace(Pic("🌹", 0, 0, 0), -.31f, .5f),
                Friend("grandma", -560, Pose.Hold, 1.2f, -400, "soup"), Pic("🏺", 480, -270, 300).Turned(80), Pic(EmptyPot, 790, -270, 280).Turned(80)))
            .Ends("grandma", "And how does this taste? There's no mud in it!");

        // So high that a hand reaches it.
        static Node Shown(float x, float tips = 0) => AsOne(Box(x, -318, 250, 170, 14, "#F1EBDD", "#C9BFA9"), Pic("🏺", x, -80, 380).Turns(tips, .1f, .4f));
    }
}
