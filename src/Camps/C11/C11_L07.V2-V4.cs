/*
 * Builds three stages of the lesson: a quiz about what things are made from, sentences with a word
 * to find, and a talk in a shop where a present melts. The quiz pages go through MadeOf into
 * OneOf, which the questions about the long way use as well. The sentence pages hand the same node
 * to the first view and to the answer, so that it can be replaced there. The props at the end are
 * built anew on each call and serve both scenes and painted pictures.
 */
namespace Kestova.Camps;

// Wherever there is chocolate, the ants know it already.
public sealed partial class C11_L07
{
    /// <summary>
    /// Each question gives a clue, the right thing, three or so wrong ones, a reply and the scene
    /// that rewards it. The four pages in LooksFirst teach the very facts that are asked: chair
    /// from tree, cheese from milk, glass from sand, bread from flour. They come in another order
    /// than the questions, so a new question needs its own page there. In the first reward the
    /// birds fly in from 900 to the right and set off .15 apart, landing by turns at heights 120,
    /// 250 and 120.
    /// </summary>
    public Node V2() => AskOnPages(new LookThenTap(), Place.Museum, "owl",
        MadeOf("Chairs are made from it, and birds sit in it.", "🌳", [Sandcastle, "🥛", "flour"], "Right. Birds sat on this chair first.", View(Place.Meadow, Mood.Day, 1.2f,
            Pic("🌳", 200, -30, 720).Floating(), Pic("🪑", -360, -180, 480), AsOne(new[] { 20, 190, 330 }.Select((x, i) => Pic("🐦", x + 900, 420, 170).Moves(x, 120 + i % 2 * 130, i * .15f, .6f))))),
        MadeOf("The beach is full of it, and glass is made from it.", Sandcastle, ["flour", "🧶", "🌳"], "Yes! You can look through a beach.", View(Place.Beach, Mood.Day, 1.3f,
            AsOne(Sand()).At(90, 0), Pic("🔥", 0, -160, 420).Comes(.1f).Leaves(.8f), Pic("🪟", 0, -80, 620).Floating().Comes(.8f), Friend("🐠", 0, Pose.Stand, .5f, -110).Comes(1))),
        MadeOf("Mouse's cheese is made from it.", "🥛", [Sandcastle, "flour", "🥚"], "Thank you, cow!", View(Place.Farm, Mood.Day, 1.4f,
            Friend("🐄", 330, Pose.Cheer, 1.5f, -400), Friend("mouse", -420, Pose.Eat, 1.3f, -400, "🧀").FacingRight())),
        MadeOf("It's a powder, and Grandma makes bread from it.", "flour", ["🌳", "🥛", "🍯"], "Don't sneeze now!", View(Place.Kitchen, Mood.Day, 1.8f,
            Friend("grandma", -460, Pose.Hold, 1.25f, -420, "🍞").Feels(Feeling.Happy), Kit.TableEdge(-210), Pic("flour", 200, 20, 540).Wobbles(8, .1f), Pic("💨", 260, 330, 330).Comes(.2f))))
        .LooksFirst(
            ([("owl", "This chair is made from a tree.")],
                View(Place.Museum, Mood.Day, 1.3f, Friend("owl", -480, Pose.Point, 1.3f, -400), Pic("🪑", 280, -90, 640), Pic("🌱", 190, 270, 200).Comes(1), Pic("🌿", 390, 250, 240).Comes(1.5f))),
            ([("owl", "Cheese is made from milk. Mouse knows that.")],
                View(Place.Museum, Mood.Day, 1.5f, Friend("owl", -620, Pose.Hold, 1.15f, -400, "🥛"), Pic("🧀", 260, -70, 760), Friend("mouse", 180, Pose.Eat, 1, 120, "🧀"))),
            ([("owl", "Glass is made from very hot sand.")],
                View(Place.Beach, Mood.Evening, 1.3f, Friend("owl", -560, Pose.Hold, 1.2f, -400, "🪟"), AsOne(Sand()).At(330, 0), Pic("🔥", 240, 10, 480).Comes(.4f), Pic("glass", 240, 150, 380).Comes(1.3f))),
            ([("owl yummy", "Bread is made from flour. And flour is a powder.")],
                View(Place.Kitchen, Mood.Day, 1.4f, Friend("owl", -420, Pose.Eat, 1.35f, -420, "🍞"), Pic("flour", 330, -90, 640), Pic("💨", -60, 230, 260).Comes(1))));

    /// <summary>
    /// Puts the arguments in the order OneOf wants and adds an empty museum view. A fresh view is
    /// made for every question because OneOf puts the answer into it.
    /// </summary>
    static QuestionPage MadeOf(string line, string answer, string[] others, string reply, Node then) =>
        OneOf(others, line, answer, View(Place.Museum, Mood.Day, 1.3f), then, reply);

    // They wait side by side in a neutral place, so that only the line tells which one is meant.
    static QuestionPage OneOf(string[] others, string line, string answer, Node page, Node then, string? reply = null)
    {
        // Changes the page it was given, so a page must not be shared between two questions, or it
        // would hold both answers. The one string is both the thing's name and its picture.
        page.Add(Thing(answer, answer, 0));
        // The answer here has to be the same string as the one given to Thing above, since it says
        // which thing is right. The wrong names are cast to sprites one by one. Without a reply,
        // as in the questions about the long way, null is passed on.
        return new QuestionPage(line, answer, page, reply).Or([.. others.Select(other => (Sprite)other)]).Then(then);
    }

    /// <summary>
    /// The heap is a curve whose top is half as high as its control point: 280 above its foot at
    /// -320, so about -40. The flag at 10 is 150 in size and reaches down to -65, so it sticks in
    /// the tip.
    /// </summary>
    static Node Sand() => AsOne(Oval(-90, -330, 620, 130, "#F3D38A", "#D9AE5A"), Cut("M -260 0 Q -60 -560 260 0 Z", 30, "#F9E3A8", "#DDB05C").At(-90, -320), Pic("🐚", 10, -270, 120), Pic("🚩", -70, 10, 150));

    /// <summary>
    /// These nodes are kept in variables because each is used twice: in the first view, and as the
    /// one that Instead names. A second call of Friend would make another node, and the shown one
    /// would not be meant. Fire, wood and beans are joined as cold, so that a single Instead covers
    /// them all.
    /// </summary>
    public Node V3()
    {
        // They wait for what the word means.
        Node mouse = Friend("mouse", -130, Pose.Shrug, 1.8f, -420), bear = Friend("bear", -560, Pose.Hold, 1.2f, -380, "frying-pan").FacingRight(), grandpa = Friend("grandpa", 200, Pose.Think, 1.2f, -420),
            cold = AsOne(Pic("campfire", -170, -250, 320), Pic("🪵", 230, -320, 300), Pic(Beans, 230, -130, 380)), fox = Friend("fox", 150, Pose.Hold, 1.25f, -410, Powder), swimmer = AsOne(Friend("mouse", -560, Pose.Explain, 1.4f, -400).FacingRight(), Shell().Sized(.75f).At(0, -200)), pip = Friend("pip", -300, Pose.Hold, 1.5f, -400, ChocolateBar),
            wrapper = Friend("rabbit", -640, Pose.Hold, 1.25f, -410, "🎀"), paper = Paper(-270, -250, 300);
        // In each sentence the word in brackets is the right one, and the next string lists the
        // wrong ones with commas. After the reply sentence come the first view and then what the
        // answer brings. Only nodes named in an Instead give way; the others stay. Grandpa is
        // exchanged for one who pushes, for example, while the hand mill remains, so his new place
        // at 130 has to suit it. When Bear is wrapped he stays too, and the present appears at the
        // same x, in front of him.
        return AskOnPages(Place.Market, "rabbit",
        ToRead("Mouse wants a hat from the cocoa tree. What about a [cocoa bean]?", "ribbon, milk jug", "This cocoa bean is Mouse's new hat.",
            View(Place.Jungle, Mood.Day, 1.5f, mouse),
            new Instead { of = mouse }, Friend("mouse", -130, Pose.Cheer, 1.8f, -420).OnFace(Pic(Bean, 0, 0, 0), -.4f, .95f)),
        ToRead("The fire is hot, and the pan is ready. Bear has to [roast] the beans.", "grind, wrap", "Bear is roasting them very slowly.",
            View(Place.Hills, Mood.Evening, 1.2f, bear, cold),
            new Instead { of = bear }, new Instead { of = cold }, Friend("bear", -560, Pose.SitOnTheGround, 1.2f, -380).Feels(Feeling.Tired), Pic(Roast, 130, -130, 600), Friend("snail", -180, Pose.Cheer, .75f, -400).Comes(.3f)),
        ToRead("The beans are too hard to drink. Grandpa has to [grind] them.", "wrap, plant", "Grandpa is grinding his coffee by hand.",
            View(Place.Kitchen, Mood.Day, 1.6f, grandpa, Pic("hand-mill", -330, -110, 620)),
            new Instead { of = grandpa }, Friend("grandpa", 130, Pose.Push, 1.4f, -420).AtIt()),
        ToRead("Don't put your nose in, Fox! That's [powder].", "bean, paper", "The powder made Fox sneeze.",
            View(Place.Kitchen, Mood.Evening, 1.3f, fox, Friend("bear", -580, Pose.Think, 1.2f, -410)),
            new Instead { of = fox }, Friend("fox", 150, Pose.Sneeze, 1.25f, -410), Pic("💨", -190, 60, 420).Comes(.2f), Brown("bear", -580, 1.2f, Pose.Shrug, -410).Comes(.4f)),
        ToRead("Bear wants to be a birthday present. Now [wrap] him!", "roast, eat", "Wrap him well, he's a secret!",
            View(Place.Party, Mood.Day, 1.4f, wrapper, paper, Friend("bear", 110, Pose.Stand, 1.2f, -400).Feels(Feeling.Shy)),
            new Instead { of = wrapper }, new Instead { of = paper }, Friend("rabbit", -620, Pose.Hush, 1.2f, -410), Pic("🎁", 110, -220, 560).Comes(.1f)),
        ToRead("No wood, no paper! Mouse's boat is [made from] a nutshell.", "good for, full of", "It's made from a nutshell, and it floats!",
            View(Place.River, Mood.Day, 1.6f, swimmer),
            new Instead { of = swimmer }, Group("boat", -150, -60, 0, 0, Friend("mouse", 0, Pose.Row, 1.5f, -190), Shell().At(0, -40)).Moves(-60, -60, .2f, 1.6f)),
        ToRead("Pip won't share this. It's her last [chocolate bar].", "cocoa tree, apple pie", "One chocolate bar, and a hundred friends!",
            View(Place.Garden, Mood.Day, 1.5f, pip),
            new Instead { of = pip }, Group("feast", -150, 0, 0, 0, Pic(ChocolateBar, 0, 80, 620).Floating(), AsOne(SideBySide(5, 150).Select(x => Pic("🐜", x, -230, 210)))).Moves(-60, 0, .2f, 1.6f), Friend("pip", -740, Pose.Run, 1, -400).FacingRight()));
    }

    /// <summary>
    /// Each line names the speaker with a mood, then the words, then the view for them. Where the
    /// paper is chosen, the pictures hand over at the same moment: the bare bar leaves at .6 as the
    /// gold one comes, and that leaves at 1.4 as the present comes. Change such times in pairs, or
    /// there will be a gap or two at once. The drips start a little above the lower edge of the
    /// present, so that they seem to come out of it, and their number grows from three to five.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Shop, Mood.Day, 1.7f, Melted(60, -340, 1250), Friend("bear", -160, Pose.Eat, 1.5f, -400, "🎁").Feels(Feeling.Yummy), Pic("🐜", 330, -270, 230).Bobs(0, 50, .4f), Pic("🐜", 620, -290, 230).Bobs(0, 50, 1)),
        ("zarir happy", "Welcome! Shall I wrap your chocolate bar?",
            View(Place.Shop, Mood.Day, 1.2f, Friend("zarir", 330, Pose.Beckon, 1.2f, -260), Counter(), Pic(ChocolateBar, 0, -110, 260), Friend("bear", -560, Pose.Run, 1.2f, -400))),
        ("bear worried", "Yes, please. It's for my grandma.",
            View(Place.Shop, Mood.Day, 1.7f, Friend("bear", -120, Pose.Hold, 1.6f, -480, ChocolateBar), Thinks("👵", 430, 230, 560))),
        ("zarir proud", "Gold paper, red paper, a ribbon …",
            View(Place.Shop, Mood.Day, 1.3f, Friend("zarir", 400, Pose.Carry, 1.2f, -260, "🎀"), Counter(), Pic(ChocolateBar, -60, -80, 330).Leaves(.6f), Pic(Gold, -60, -80, 360).Comes(.6f).Leaves(1.4f), Pic("🎁", -60, -50, 420).Comes(1.4f), Friend("bear", -640, Pose.Think, 1.1f, -400))),
        ("bear worried", "It's warm in here. Please be quick!",
            View(Place.Shop, Mood.Day, 1.8f, Friend("bear", -380, Pose.Beg, 1.55f, -480).Feels(Feeling.Worried), Pic("☀️", 180, 400, 210).Turns(60, .1f, 3), Pic("🎁", 330, -170, 520), Drips(210, -390, 60, 110, 40))),
        ("zarir proud", "There! The most beautiful present in town!",
            View(Place.Shop, Mood.Day, 1.2f, Friend("zarir", 480, Pose.Cheer, 1.2f, -400), Friend("bear", -260, Pose.Hold, 1.3f, -400, "🎁").Feels(Feeling.Happy), Pic("🐜", 60, -330, 110), Pic("🐜", 190, -330, 110))),
        ("bear surprised", "Why is it dripping?",
            View(Place.Shop, Mood.Day, 1.6f, Melted(-40, -350, 1100), Friend("bear", -60, Pose.Hold, 1.5f, -400, "🎁").Feels(Feeling.Surprised), Drips(-150, -290, 70, 110, 60, 95, 75), Friend("zarir", 640, Pose.Head, 1.2f, -400).Feels(Feeling.Surprised))));

    // Half a nut, large enough for Mouse.
    static Node Shell() => Cut("M -400 0 H 400 Q 350 260 0 270 Q -350 260 -400 0 Z", 30, "#D9A066", "#8A5A3C");

    /// <summary>
    /// The lower plank reaches up to -210, where the top plank is centred and hides its edge. In
    /// the shop it comes after Zarir and before the chocolate bar, so he stands behind it and the
    /// bar lies in front.
    /// </summary>
    static Node Counter() => AsOne(Plank(130, -330, 1160, 240, "#C98E5C"), Plank(130, -210, 1220, 44));

    /// <summary>
    /// The path counts y downwards, so y is subtracted in it but added for the boxes and ovals. At
    /// 0, 0 and size 480 the sheet reaches from 144 above the middle to 240 below, with a wavy
    /// lower edge. The roll is centred at 172.8 and reaches down to 110.4, so it hides the sheet's
    /// straight upper edge. All measures are parts of size, so the whole scales together.
    /// </summary>
    static Node Paper(float x, float y, float size) => AsOne(
        // It comes off a roll.
        Cut($"M {x - size * .42f} {-y - size * .3f} H {x + size * .42f} L {x + size * .5f} {size * .5f - y} L {x + size * .25f} {size * .46f - y} L {x} {size * .5f - y} L {x - size * .25f} {size * .46f - y} L {x - size * .5f} {size * .5f - y} Z", 6, "#FFE27A", "#E9A21F"),
        Box(x - size * .2f, y - size * .05f, size * .07f, size * .5f, 20, "#FFF6C8").Turned(8),
        Box(x, y + size * .36f, size * 1.06f, size * .26f, size * .12f, "#FFF0A8", "#D98F17"), Oval(x + size * .47f, y + size * .36f, size * .13f, size * .24f, "#FFE9A0", "#C98512"), Oval(x + size * .47f, y + size * .36f, size * .06f, size * .11f, "#8A5A1C"));

    /// <summary>
    /// The y is the middle of the lower stone. Its top is at y + 75 and the upper stone begins at y
    /// + 65, so they overlap by 10 and no gap shows.
    /// </summary>
    static Node TwoStones(float x, float y) => AsOne(Box(x, y, 520, 150, 60, "#A9B2C8", "#6F7A94"), Box(x, y + 130, 420, 130, 56, "#C9D0E0", "#8D97AF"));

    /// <summary>
    /// The upper stone ends at y + 195. The beans reach down to about y + 165, so they seem to lie
    /// on it rather than float above.
    /// </summary>
    static Node Stones(float x, float y) => AsOne(TwoStones(x, y), Pic(Bean, x - 60, y + 230, 130), Pic(Bean, x + 70, y + 226, 130));
}
