/*
 * Builds drawn scenes in which friends with a scarf over their eyes guess by touch, smell and
 * taste, and hands them to activities that ask or talk. V5, V6 and V9 go through AskOnPages, where
 * a page joins a question to a view, while V7 gives its lines and views to TalkInPictures.
 * Question and view are linked by a string: a page's answer has to be the name of a spot in its
 * own view. A spot takes one picture for waiting and others for being found. Where Instead points
 * at somebody in the view, that node is made beforehand and used in both places.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever guesses with covered eyes is wrong sooner or later, and Fox is always wrong.
public sealed partial class C11_L14
{
    // Somebody else to choose, who goes on with what they do.
    static Node Busy(string name, Node who) => Spot(name, who.Position.X, -110, 440, 600, who, who.Copy());

    // Its top is far above the picture.
    static Node TallTree(float x) => Near("oak", x, 1190, 3600);

    // How something tastes shows on a face.
    static Node Taste(string name, string who, Feeling feeling, float x, params IEnumerable<IPiece?> found)
    {
        // The face is built twice, once for waiting and once for being found, so the two pictures
        // don't share a node. Extra pieces such as the sugar bowl follow the found face and lie
        // over it. A spot's contents are placed in the coordinates of the view, which is why Face
        // uses x again instead of 0.
        return Spot(name, x, 20, 380, 380, Face(), [Face(), .. found]);

        // Two circles make the coin: the gold one is 376 wide and the masked group 346, which
        // leaves a rim of 15. The mask's radius is half of 346, so the square group becomes round,
        // and the light oval is 350 wide so that no gap shows at its edge. The friend stands at
        // -410, and the mask cuts off what reaches past the circle.
        Node Face() => AsOne(Oval(x, 20, 376, 376, "#F2C14E", "#D99A2B"),
            Group("face", x, 20, 346, 346, new Mask { Radius = 173 }, Oval(0, 0, 350, 350, "#FFFDF5", "#FFE9B8"), Friend(who, 0, Pose.Stand, .9f, -410).Feels(feeling)));
    }

    /// <summary>
    /// Runs in two halves: five pictures of talk in which Panda guesses, then four pages that ask
    /// about what she touched. The pages are made first because the part needs their replies as
    /// speech before it goes to AskOnPages.
    /// </summary>
    public Node V5()
    {
        // The position of a page counts from 0, and Found gets the same number: 0 for the rabbit
        // up to 3 for the tree. Whoever moves or inserts a page has to renumber them. The answer
        // must match a spot in the view, so "bear" works because Found gives that name to its
        // spot, while the rabbit and Pip beside him are spots with other names and so are wrong.
        // Panda stands in that view without a spot.
        QuestionPage[] pages =
        [
            new("Who can't hide her ears?", "rabbit", View(Place.Forest, 1.4f, Mood.Day,
                Guesser("panda", -640, Pose.Point, 1.1f, -400),
                Found(0, "rabbit", 40, -60, 520, 640, AsOne(Friend("rabbit", 40, Pose.Stand, 1, -480), Near("bush", 40, -230, 760)), AsOne(Friend("rabbit", 40, Pose.Cheer, 1.1f, -270), Near("bush", 40, -270, 760))),
                Other("stone", "🪨", 660)), "Right! They're longer than her arms."),
            // So near that a snail is as large as a toadstool.
            new("Who carries a smooth house?", "snail", View(Place.Forest, 2.6f, Mood.Day,
                Found(1, "snail", -60, -120, 560, 520, Friend("🐌", -60, Pose.Stand, 1.3f, -400), AsOne(Guesser("panda", 470, Pose.Stand, 2.4f, -1050), Friend("🐌", -60, Pose.Cheer, 1.3f, -400))),
                Other("ladybird", "🐞", -640, -250, 300), Other("toadstool", "🍄", 790, -190, 420)), "Knock, knock!"),
            new("Who had honey for breakfast?", "bear", View(Place.Forest, 1.3f, Mood.Day,
                Guesser("panda", -640, Pose.Hold, 1.1f, -400),
                Spot("rabbit", -230, -130, 360, 560, Friend("rabbit", -230, Pose.Stand, 1, -400)),
                Found(2, "bear", 240, -80, 460, 640, AsOne(Friend("bear", 240, Pose.Hold, 1.25f, -400, "🍯"), Pic("🐝", 470, 200, 140).Floating()),
                    AsOne(Friend("bear", 240, Pose.Laugh, 1.25f, -400), Pic(EmptyPot, 20, -330, 190).Turned(80), Pic(EmptyPot, 480, -330, 190).Turned(-80), Pic("🐝", 60, 240, 140).Floating(), Pic("🐝", 440, 300, 140).Floating())),
                Spot("pip", 760, -130, 360, 560, Friend("pip", 760, Pose.Stand, .9f, -400))), "And for lunch, and for dinner."),
            new("Who is rough and didn't say a word?", "tree", View(Place.Forest, 1.2f, Mood.Evening,
                Spot("dad", -560, -130, 380, 560, Friend("dad", -560, Pose.Sing, .95f, -400)),
                Found(3, "tree", 200, 40, 460, 900, TallTree(200), AsOne(TallTree(200), Guesser("panda", -30, Pose.Hug, 1, -400).FacingRight(), Pic("❤️", 260, 200, 190).Floating())),
                Other("egg", "🥚", 760)), "It was a very friendly tree."),
        ];
        // The replies are spoken in page order, so the reply at place 2 belongs to the bear, whose
        // Answer is 2. The ! holds because the four pages above were given a reply; a page without
        // one, as there are in V9, would put a null into this list.
        var part = new C11_L14_V5 { rightAudioList = Spoken(pages.Select(page => page.Reply!)) };
        // The talk gives the answers away in the order of the questions: rabbit, snail, bear,
        // tree. In the last picture Panda hugs the oak and asks for Dad, who stands apart at -480.
        // If the pages change their order, these lines should follow. The first string names the
        // speaker and, in the opening line, a mood as well.
        return AskOnPages(part, Place.Forest,
            [
                (("panda happy", "Let me touch your ears! I'll know you all."),
                    View(Place.Forest, 1.4f, Mood.Day, Guesser("panda", -300, Pose.Cheer, 1.45f, -430), Friend("rabbit", 270, Pose.Hush, 1.15f, -400), Friend("bear", 660, Pose.Mouth, 1.15f, -400))),
                (("panda", "Long ears, soft nose … Rabbit!"),
                    View(Place.Forest, 1.9f, Mood.Day, Guesser("panda", -330, Pose.Point, 1.55f, -460), Friend("rabbit", 270, Pose.Laugh, 1.5f, -460))),
                (("panda", "Something small and smooth, and a wet foot … Snail!"),
                    View(Place.Forest, 1.7f, Mood.Day, Pic("🪨", 310, -300, 760), Guesser("panda", -230, Pose.Point, 1.5f, -430).FacingRight(), Friend("🐌", 275, Pose.Cheer, .7f, -60).FacingRight())),
                (("panda", "Sticky fingers! Who has been at the honey?"),
                    View(Place.Forest, 1.5f, Mood.Day, Guesser("panda", -420, Pose.Point, 1.35f, -410), Friend("bear", 250, Pose.Eat, 1.5f, -430, "🍯"), Pic("🐝", 660, 230, 190).Floating())),
                (("panda", "Rough and very tall. Is it Dad?"),
                    View(Place.Forest, 1.3f, Mood.Evening, TallTree(330), Guesser("panda", 90, Pose.Hug, 1, -400).FacingRight(), Friend("dad", -480, Pose.Laugh, .95f, -400))),
            ], pages);

        // This script only speaks when somebody is found.
        static Node Found(int answer, string name, float x, float y, float width, float height, Node waits, Node found) => Spot(name, x, y, width, height, waits, found).With(new Uncovered { Answer = answer });
    }

    /// <summary>
    /// The right spot stands among wrong ones of the same kind: other doings for smell and touch,
    /// other clothes for the blindfold, other tastes for bitter, other groups of five for the
    /// senses. A new wrong spot needs a name that differs from the answer.
    /// </summary>
    public Node V6()
    {
        // Kept in a variable because the blindfold page needs the same node twice: it stands in
        // the view, and Instead points at it. A second call to Guesser would make another panda,
        // not the one on the stage. The found picture brings its own Panda, a plain Friend without
        // the scarf.
        var panda = Guesser("panda", 40, Pose.Walk, 1.5f, -420).AtIt();
        // The blindfold spot waits with an empty AsOne(), since the scarf is already on Panda's
        // face; the spot merely covers 620 by 330 around x 40, where he stands. What should still
        // be there after the tap is built again in the found part, as the Touch picture is.
        return AskOnPages(new LookThenTap(), Place.Garden, "mouse",
        new("Fox closes his eyes and puts his nose into a rose.", "smell", View(Place.Garden, 1.6f, Mood.Day,
            Busy("read", Friend("owl", -640, Pose.Read, 1.1f, -400)),
            Spot("smell", 60, -80, 640, 640, Pic($"{NoseInARose} fox", 60, -40, 760).Floating(),
                Friend("fox", -130, Pose.Jump, 1.25f, -400).Feels(Feeling.Surprised), Pic("🌹", 230, -60, 460).Floating(), Friend("🐝", 260, Pose.Cheer, .7f, 130).Comes(.1f)),
            Busy("drum", Friend("rabbit", 720, Pose.Drum, 1.05f, -400))), "And a bee says: excuse me!"),
        new("One finger, very gently. What's Mouse doing?", "touch", View(Place.Meadow, 1.8f, Mood.Day,
            Busy("sing", Friend("bear", -620, Pose.Sing, 1, -400)),
            Spot("touch", 40, -80, 700, 640, Pic(Touch, 20, 20, 880).Floating(),
                Pic(Touch, 20, 20, 880).Floating().Wobbles(3, .2f), Pic("❤️", 400, 330, 190).Floating().Comes(.3f)),
            Busy("listen", Friend("fox", 700, Pose.Listen, 1, -400))), "Touch her gently, Snail is shy."),
        new("Panda can't see anything. What's he wearing?", "blindfold", View(Place.Garden, 1.3f, Mood.Day,
            panda,
            Other("hat", "🎩", -600, -180, 400),
            // The one on his face.
            Spot("blindfold", 40, 190, 620, 330, AsOne(), new Instead { of = panda }, Near("cherry", 300, 40, 940), Friend("panda", 70, Pose.Hug, 1.2f, -400).FacingRight().Feels(Feeling.Surprised), Pic(Scarf, -330, -300, 300).Floating()),
            Other("gloves", "🧤", 700, -190, 380)), "Take off the blindfold, Panda! That's a tree!"),
        new("Bear drank Dad's cup. How was it?", "bitter", View(Place.Kitchen, 1.7f, Mood.Day,
            Friend("bear", -700, Pose.Drink, 1.2f, -370, Coffee).FacingRight().Feels(Feeling.Surprised), Laid(-200, "#F7C58F"),
            Taste("sweet", "bear", Feeling.Yummy, -90),
            Taste("bitter", "bear", Feeling.Yucky, 320, Pic("sugar-bowl", -330, 380, 270).Floating().Turns(60, .2f, .6f)),
            Taste("sour", "bear", Feeling.Sour, 730)), "Coffee tastes bitter without sugar."),
        new("Seeing is one. Hearing is one. What are they?", "sense", View(Place.Garden, 1.2f, Mood.Day,
            Spot("apples", -660, -120, 480, 480, FiveApples(), FiveApples()),
            FiveSenses(0),
            Spot("friends", 660, -150, 540, 520, FiveFriends(), FiveFriends())), "You've got five of them."));
    }

    /// <summary>
    /// Called with 0 in V6 and with 100 in V9, so the spot and its medals both reckon from x and
    /// move together. Their heights are fixed.
    /// </summary>
    static Node FiveSenses(float x)
    {
        // The waiting medals pass through unchanged. The found ones swell one after another: medal
        // 0 starts at .1 and is full at .3, just when medal 1 starts, and it begins to shrink at
        // .35. Medal 4 starts at .1 + 4 * .2 = .9 and goes back from 1.15 on.
        return Spot("sense", x, 40, 700, 760, Medals((medal, _) => medal), Medals((medal, i) => medal.Grows(1.25f, .1f + i * .2f, .2f).Grows(1, .35f + i * .2f, .2f)));

        // The list runs clockwise from the eye at the top, and its order is also the order in
        // which the medals swell. A medal sits at 0, 0 inside a group of its own, so that it can
        // grow around its own middle and keep its place in the ring.
        Node Medals(Func<Node, int, Node> does) => AsOne(new (Sprite Picture, float X, float Y)[] { ("👁️", 0, 290), ("👂🏻", 230, 110), ("✋🏻", 145, -160), (Tongue, -145, -160), ("👃🏻", -230, 110) }
            .Select((sense, i) => does(Group("medal", x + sense.X, sense.Y, 0, 0, Medal(sense.Picture, 0, 0, 250)), i)));
    }

    /// <summary>
    /// Two apples above and three below, 160 apart. Both rows have their middle at -660: (-740 -
    /// 580) / 2 gives the same as the middle one of the lower row. There is no x to pass in, so the
    /// spot in V6 has to stay at -660 too.
    /// </summary>
    static Node FiveApples() => AsOne(new[] { (-740, 30), (-580, 30), (-820, -130), (-660, -130), (-500, -130) }.Select(at => Pic("🍎", at.Item1, at.Item2 - 120, 190).Floating()));

    /// <summary>
    /// Three stand behind and two in front; the front row comes later in the list and lies over the
    /// back one. Both rows are centred on 665, which fits the spot at 660, and they don't follow if
    /// that spot is moved.
    /// </summary>
    static Node FiveFriends() => AsOne(
        Friend("fox", 500, Pose.Stand, .65f, -270), Friend("rabbit", 665, Pose.Stand, .65f, -270), Friend("panda", 830, Pose.Stand, .65f, -270),
        Friend("mouse", 580, Pose.Cheer, .65f, -400), Friend("pip", 750, Pose.Cheer, .65f, -400));

    // What is in the box stays dark for whoever has covered eyes.
    static Node OpenBox(float x, float y, float size, params IEnumerable<IPiece?> within) => AsOne(
        [Box(x, y, size, size * .62f, 20, "#8A5F3C", "#6B4229"), .. within, Box(x, y - size * .37f, size * 1.08f, size * .16f, 14, "#E0A86E", "#B97F4B"),
            Box(x - size * .53f, y, size * .08f, size * .7f, 10, "#E0A86E"), Box(x + size * .53f, y, size * .08f, size * .7f, 10, "#E0A86E")]);

    /// <summary>
    /// The opening view has no line, and the six lines bring their own views. In the second one the
    /// order of the pieces puts Rabbit's hand into the jam: box and jar first, then Rabbit, then a
    /// strip of jam over the hand. OpenBox works the same way, with the back wall first, then the
    /// contents, then the rim and the sides, so that things seem to stand inside.
    /// </summary>
    public Node V7() => TalkInPictures(
        View(Place.Market, 1.5f, Mood.Day, Together("rabbit", Pose.Hug, "zarir", 0, 1.2f, -400), Friend("pip", 640, Pose.Laugh, 1.1f, -400)),
        ("zarir happy", "Here's a blindfold. Put your hand in!",
            View(Place.Market, 1.4f, Mood.Day, Friend("zarir", -480, Pose.Hold, 1.3f, -400, Scarf), Box(80, -190, 520, 420, 20, "#E0A86E", "#B97F4B"),
                Oval(80, -170, 230, 210, "#4A2E1C"), Text("?", 130, 80, -160, 200, color: Color.White, weight: 800), Friend("rabbit", 600, Pose.Think, 1.25f, -400))),
        ("rabbit scared", "It's cold and sticky … Eek! Is it a monster?",
            View(Place.Market, 1.8f, Mood.Day, OpenBox(-250, -150, 800, Pic("jam", 0, -140, 420).Floating(), Oval(0, 26, 230, 64, "#8E1730")),
                Guesser("rabbit", 330, Pose.Point, 1.45f, -420), Pill("jam", 0, 6, 216, 40, "#D93A4F"), Pic("💭", 740, 330, 420).Floating(), Pic("monster", 740, 350, 200).Floating())),
        ("zarir", "Maybe it's a monster's tongue!",
            View(Place.Market, 2, Mood.Evening, Friend("zarir", -230, Pose.Cheer, 1.5f, -440).Feels(Feeling.Laughs), Pic("💭", 400, 60, 1000).Floating(), Pic("monster", 400, 110, 520).Floating(), Pill("tongue", 400, -20, 110, 190, "#FF7F9A"))),
        ("rabbit", "Does it smell? … Strawberry?",
            View(Place.Market, 1.9f, Mood.Day, Guesser("rabbit", 0, Pose.Hold, 1.5f, -440, "jam"), Pic("💭", -560, 230, 520).Floating().Comes(.5f), Pic("🍓", -560, 255, 230).Floating().Comes(.6f), Friend("pip", 640, Pose.Think, 1.1f, -400))),
        ("rabbit yummy", "It tastes like jam!",
            View(Place.Market, 1.6f, Mood.Day, Friend("rabbit", -330, Pose.Eat, 1.45f, -420, $"{Spoon}/#D93A4F").OnFace(Oval(0, 0, 0, 0, "#D93A4FC0"), .3f, .24f), Pic("jam", 170, -200, 440), Friend("zarir", 640, Pose.Head, 1.15f, -400).Feels(Feeling.Worried))),
        ("zarir sad", "That was my breakfast.",
            View(Place.Market, 1.7f, Mood.Day, Friend("zarir", -120, Pose.Cry, 1.45f, -420), Oval(740, -385, 400, 70, "#D93A4F", "#A92238"), Pic("🍞", 350, -230, 330), Pic("jam", 680, -300, 260).Turned(-90))));

    // He sees nothing, and what has been found stands on his head: each thing sways with the one below it.
    static Node OnZarirsHead(Place place, float size, string sees, params Sprite[] things)
    {
        // He sits at 0, 0 because the group "balance" below carries the real place, and the
        // swaying then starts from where he sits. V9 passes a smaller size as the pile grows,
        // 1.15, .9 and .73, to leave room above him.
        var zarir = Guesser("zarir", 0, Pose.SitOnTheGround, size, 0);
        // His height, with the size already in it, is the measure for the rest, so the things on
        // his head shrink and grow with him. The tower starts empty, which gives the first round
        // something to wrap.
        var (head, tower) = (zarir.Height * .55f, AsOne());
        // The loop starts with the topmost thing and wraps what it has in a new group with the
        // next one below. For honey, vase and rose it takes the rose first and ends with the honey
        // outermost, at the bottom. A step up is .7 of a thing's size, so neighbours overlap by
        // .3. The sways add up through the groups, and the top thing moves furthest.
        foreach (var thing in things.Reverse())
            tower = Group("on it", 0, head * .7f, 0, 0, tower, Pic(thing, 0, head * -.36f, head).Floating()).Wobbles(4, .2f, .35f).Wobbles(4, 1.3f, .35f);
        // Replaces the place that the loop gave the outermost group, which would have been a mere
        // step above his seat. That group now sits at .93 + .55 * .4 = 1.15 of his height, and the
        // middle of the lowest thing at 1.15 - .36 * .55, about .95. So this has to come after the
        // loop.
        tower.Position = new(0, zarir.Height * .93f + head * .4f);
        // Zarir begins to sway at .1 and 1.2, a tenth before the things on him at .2 and 1.3, so
        // the pile seems to follow him.
        return View(place, 1.5f, Mood.Day, Group("balance", -200, -410, 0, 0, zarir, tower).Wobbles(4, .1f, .35f).Wobbles(4, 1.2f, .35f), Friend(sees, 520, Pose.PointUp, 1.1f, -410).Feels(Feeling.Surprised));
    }

    /// <summary>
    /// Ten questions, with "sticky" and "rough" asked twice in different places. Between them the
    /// pile on Zarir's head grows, and the closing view shows how it ended.
    /// </summary>
    public Node V9()
    {
        // Both are made here because they stand in a view and are also what Instead points at on
        // the same page, Grandpa for "rough" and Fox for "blindfold".
        Node fox = Friend("fox", -640, Pose.Beg, 1.2f, -400), grandpa = Unshaven(Friend("grandpa", -430, Pose.Stand, 1.4f, -430));
        // Three pages write out QuestionPage, since a bare new(…) has no type yet on which Then
        // could be called. Their order tells a story: honey, then honey and rose, then the vase
        // between them, after the museum page has shown it. Moving one of these pages breaks the
        // pile.
        var quiz = AskOnPages(Place.Park, "grandma",
            new("How does Panda's medicine taste?", "bitter", View(Place.Kitchen, 1.8f, Mood.Day, Laid(-190, "#F7C58F"),
                Pic("medicine-bottle", -690, -60, 420),
                Taste("sweet", "panda", Feeling.Yummy, -250), Taste("bitter", "panda", Feeling.Yucky, 200, Pic("🍭", 200, -280, 240).Floating().Comes(.2f)), Taste("sour", "panda", Feeling.Sour, 650))),
            new("Mouse wants to slide. Which one feels smooth?", "smooth", View(Place.Park, 1.5f, Mood.Day,
                Other("rough", "🌵", -420),
                Spot("smooth", 180, -60, 460, 620, AsOne(Pic("🥚", 180, -90, 600).Floating(), Friend("mouse", 460, Pose.Beg, .9f, -400)), Pic("🥚", 180, -90, 600).Floating(),
                    Friend("mouse", 200, Pose.SitOnTheGround, .8f, 180).Feels(Feeling.Happy).Turns(-30, .3f, .5f).Moves(238, 92, .3f, 1.4f).Moves(430, -390, 2.8f, .6f)),
                Other("sticky", "🍯", 800, -230, 280))),
            new("Grandpa hasn't shaved. What feels as rough as his chin?", "rough", View(Place.Hills, 1.4f, Mood.Day, grandpa,
                Other("smooth", "🥚", 0, -250, 260), Spot("rough", 380, -150, 440, 440, Pic("🪨", 380, -190, 460), new Instead { of = grandpa }, Pic("🪨", 380, -190, 460), Unshaven(Friend("grandpa", 380, Pose.Cheer, .9f, -40))), Other("soft", "pillow", 790, -250, 280))),
            new QuestionPage("Don't shake hands now! What's so sticky?", "sticky", View(Place.Market, 1.4f, Mood.Day,
                Other("feather", "🪶", -440), Spot("sticky", 160, -130, 480, 500, Pic("🍯", 160, -150, 480), Pic("🍯", 160, -150, 480)), Other("ice", "🧊", 780)), "Honey! It's on Zarir's head now.").Then(OnZarirsHead(Place.Market, 1.15f, "pip", "🍯")),
            new("With it on, Fox called the soup mud.", "blindfold", View(Place.Kitchen, 1.6f, Mood.Evening, fox, Pic(MudSoup, -290, -230, 400),
                Other("hat", "🎩", 60, -240, 300), Spot("blindfold", 420, -200, 400, 360, Pic(Scarf, 420, -220, 380), new Instead { of = fox }, Guesser("fox", -640, Pose.Eat, 1.2f, -400, SpoonOfMud).FacingRight()), Other("gloves", "🧤", 790, -240, 300))),
            new QuestionPage("You can do it with a rose, but not with a song.", "smell", View(Place.Garden, 1.5f, Mood.Day,
                Spot("listen", -400, -120, 380, 560, Friend("panda", -400, Pose.Listen, 1, -400), Friend("panda", -400, Pose.Listen, 1, -400)),
                Spot("smell", 180, -80, 560, 620, Pic($"{NoseInARose} rabbit", 180, -60, 680).Floating(),
                    Friend("rabbit", 80, Pose.Sneeze, 1.1f, -400), Pic("🌹", 340, -60, 330).Floating().Turns(80, .2f, .4f), Pic("💨", 300, 230, 230).Floating().Comes(.3f)),
                Spot("sing", 740, -120, 380, 560, Friend("mouse", 740, Pose.Sing, 1.2f, -400), Friend("mouse", 740, Pose.Sing, 1.2f, -400))), "Smell it, Zarir! It's on your head, too.").Then(OnZarirsHead(Place.Garden, .9f, "panda", "🍯", "🌹")),
            new("\"Please don't!\" says the museum. What's Bear doing?", "touch", View(Place.Museum, 1.4f, Mood.Day,
                Spot("look", -400, -120, 380, 560, Friend("owl", -400, Pose.UseATelescope, 1, -400), Friend("owl", -400, Pose.UseATelescope, 1, -400)),
                Spot("touch", 240, -60, 680, 660, AsOne(Pic("🏺", 60, -130, 480), Friend("bear", 420, Pose.Point, 1.15f, -400)), Pic("🏺", 60, -130, 480).Turns(70, .2f, .5f), Friend("bear", 420, Pose.Head, 1.15f, -400).Feels(Feeling.Surprised)),
                Other("shoe", "👟", 810, -300, 220))),
            new QuestionPage("We've got five: one in the nose, one in the ears …", "sense", View(Place.Hills, 1.2f, Mood.Evening,
                Other("socks", "🧦", -500), FiveSenses(100), Other("drum", "🥁", 720)), "Five senses, and three things! Don't move!").Then(OnZarirsHead(Place.Hills, .73f, "grandma", "🍯", "🏺", "🌹")),
            new("Mouse can't let go of it. What's so sticky?", "sticky", View(Place.Party, 1.5f, Mood.Day,
                Other("balloon", "🎈", -420, -60, 380),
                Spot("sticky", 160, -80, 460, 580, Pic("🍭", 160, -100, 520), Pic("🍭", 100, -100, 520),
                    Friend("mouse", 390, Pose.Push, 1.2f, -400).AtIt()),
                Other("book", "📕", 740))),
            new("Ouch! Which way is too rough for bare feet?", "rough", View(Place.Beach, 1.4f, Mood.Day,
                Other("soft", "pillow", -420),
                Spot("rough", 200, -180, 680, 420, AsOne(new[] { -70, 190, 430 }.Select(x => Pic("🪨", x, -260, 280))),
                    AsOne(new[] { -70, 190, 430 }.Select(x => Pic("🪨", x, -260, 280))), Friend("fox", 180, Pose.Head, 1, -175).Wears(Clothes.Barefoot).Feels(Feeling.Surprised)),
                Other("towel", "towel", 790))));
        // The counter needs the quiz part, which is fetched from the node that AskOnPages has
        // built; the ! relies on a CardQuizPart being there. In the closing view the rose is still
        // on Zarir's face, while the vase and the pot lie on their sides.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Kitchen, 1.5f, Mood.Day, Friend("zarir", 0, Pose.SitOnTheGround, 1.4f, -400).OnFace(Pic("🌹", 0, 0, 0), -.31f, .5f),
                Friend("grandma", -560, Pose.Hold, 1.2f, -400, "soup"), Pic("🏺", 480, -270, 300).Turned(80), Pic(EmptyPot, 790, -270, 280).Turned(80)))
            .Ends("grandma", "And how does this taste? There's no mud in it!");
    }
}
