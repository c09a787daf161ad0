/*
 * Shows weather through a window and lets Fox, or the learner, choose what fits it. V2 is a story
 * in which Fox puts on more with each change of weather; V5 asks for the weather seen outside, V6
 * lets one read a line and pick its weather word, and V7 has clothes taken from a wardrobe. V5 and
 * V7 fill a part with cards, problems and window pictures, matched by position and by equal names.
 * AtHome, Round, Fox and the Clothes constants serve the story, and V6 uses some of them again.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The weather is seen through windows, and everybody puts on what it needs.
public sealed partial class C2_L15
{
    /// <summary>Fox pulls one thing over the other, and gets rounder and rounder.</summary>
    static Node Round(Node fox, float round)
    {
        // Only the width grows; the height stays 1. The scale is set and not multiplied, so a
        // second call replaces the first, and it is the given node itself that changes, not a
        // copy.
        fox.Scale = new(round, 1);
        return fox;
    }

    /// <summary>
    /// The side is 1 or -1 and mirrors the room: with 1 the window is at -400 and Fox at 430, with
    /// -1 they change places. Fox keeps his own height. What comes in with is not mirrored, so its
    /// x must suit the chosen side. The frame is a little smaller than the picture behind it, 940
    /// by 660 against 980 by 690, so its wide edge hides the picture's rim.
    /// </summary>
    static Node AtHome(Backdrop room, int side, string weather, Node fox, params IEnumerable<IPiece?> with) => View(room, 1.6f, side * 200, 60,
        [
            Stretched(Outside(weather), side * -400, 150, 980, 690),
            Box(side * -400, 150, 940, 660, 50, Color.Clear).Edged(44, "#FFF6E6"),
            Plank(side * -400, -200, 1020, 50),
            fox.At(side * 430, fox.Position.Y),
            .. with,
        ]).Bare(Furnishing.All | Furnishing.Window);

    /// <summary>
    /// The x of 0 is only a start, since AtHome moves him to his side of the room. V6 has a Fox of
    /// its own, which hides this one there.
    /// </summary>
    static Node Fox(Pose pose, Clothes clothes, Sprite? hat = null) => Friend("fox", 0, pose, 1.4f, -500, wears: hat).Wears(clothes);

    /// <summary>
    /// The height at which V6 stands its friends on the hill, before and after the answer, so that
    /// nobody jumps when the picture changes.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// Each set contains the one before, so going from Summer to Rain adds just the boots, and a
    /// new piece in Summer turns up in the other two as well. Caps and hats aren't in here; they
    /// are given apart, as a picture.
    /// </summary>
    const Clothes Summer = Clothes.Shorts, Rain = Summer | Clothes.Boots, Winter = Rain | Clothes.Coat | Clothes.Scarf | Clothes.Gloves;

    /// <summary>
    /// Each scene must begin with what Fox wore at the end of the one before: shorts at 3.4 in the
    /// first, so Summer at the start of the second, and the cap of the third is already on in the
    /// fourth. His width grows along with it, 1.05, 1.12, 1.3 and 1.4. On the beach he rolls from
    /// .2 for 2.4 seconds with two full turns, and the drops of sweat wait until 3.4, when he lies
    /// still.
    /// </summary>
    public Node V2() => Story(
        ([("fox", "Good morning! What's the weather like? It's sunny!"), ("fox", "I need my shorts.")],
            AtHome(new(Place.Bedroom), 1, "sunny", Fox(Pose.Point, Clothes.None).Wears(Summer, 3.4f).Does(Pose.Cheer, 3.4f),
                Friend("🐈", -640, Pose.Sleep, .8f, -180))),
        ([("fox surprised", "Oh! Now it's rainy. I need my boots.")],
            AtHome(new(Place.Kitchen), -1, "rainy", Round(Fox(Pose.Toes, Summer).Wears(Rain, 1.8f).Does(Pose.Point, 2.4f), 1.05f),
                // It was in one of them.
                Pic("🐸", -130, -360, 200).Comes(1.9f).Bobs(0, 150, 2.1f))),
        ([("fox", "And now it's windy! My cap, quick!")],
            AtHome(new(Place.LivingRoom), 1, "windy", Round(Fox(Pose.Point, Rain).Wears("🧢", 1.8f).Does(Pose.Head, 1.8f), 1.12f),
                Near("curtain", -800, 130, 900).Wobbles(9, .4f).Wobbles(9, 1.4f).Wobbles(9, 2.4f))),
        ([("fox surprised", "It's snowy! Where is my coat?")],
            AtHome(new(Place.Bedroom, Mood.Evening), -1, "snowy", Round(Fox(Pose.Head, Rain, "🧢").Wears(Winter, 1.8f).Does(Pose.Shoulders, 1.8f), 1.3f))),
        ([("pip", "Hello, Fox! It's sunny again. Let's swim!"), ("fox tired", "Oh no! I'm so hot!")],
            View(new(Place.Beach), 1.3f, 200, 60,
                Pic("☀️", 560, 330, 330).Floating(),
                Friend("pip", 620, Pose.Wave, 1.3f, -460).Does(Pose.Clap, 3),
                // He is a ball by now.
                Group("ball", -1350, -60, 0, 0, Round(Friend("fox", 0, Pose.Wave, 1.25f, -390, wears: "🧢").Wears(Winter), 1.4f))
                    .Moves(-160, -60, .2f, 2.4f)
                    .Turns(-720, .2f, 2.4f)
                    .Sounds("fx:roll", .2f),
                Oval(-370, 160, 40, 60, "#8CCBFF", "#3D9BFF").Comes(3.4f).Moves(-390, -320, 3.6f, .8f),
                Oval(50, 190, 40, 60, "#8CCBFF", "#3D9BFF").Comes(3.8f).Moves(70, -320, 4, .8f))));

    /// <summary>
    /// The numbers in seen are positions in days, so moving a day means changing them, too. Each
    /// day is asked once, in the order rainy, windy, sunny, snowy, cloudy.
    /// </summary>
    public Node V5()
    {
        (string Weather, string Reply)[] days =
        [
            ("sunny", "Yes! It's sunny. Let's play!"),
            ("rainy", "Yes! It's rainy. Drip, drop!"),
            ("windy", "Yes! It's windy. Fly, kite, fly!"),
            ("snowy", "Yes! It's snowy. Hello, snowman!"),
            ("cloudy", "Yes! It's cloudy."),
        ];
        (int Day, string Line)[] seen =
        [
            (1, "Look out of the window! What's the weather like?"),
            (2, "My kite can fly today! What's the weather like?"),
            (0, "And now? Let's go to the beach!"),
            (3, "Who is that at the window? It's white!"),
            (4, "I can't see the sun. What's the weather like?"),
        ];
        // This is the weather of the first question, day 1, written out by hand; if another
        // question comes first, it has to change with it.
        var view = new Picture(Outside("rainy")) { Touchable = false, KeepAspect = false };
        // Picture n belongs to problem n, and the rainbow is one more than the five problems, left
        // for the end. The weather word ties the rest together: it is the card's identifier, the
        // name of its node and the answer of its problem. It must also be in Words, because First
        // throws when it finds nothing.
        var part = new C2_L15_V5
        {
            img = view,
            sprites = [.. seen.Select(s => (Sprite)Outside(days[s.Day].Weather)), Outside("rainbow")],
            cards = [.. days.Select(d => new Card
            {
                _identifier = d.Weather,
                _sprite = Words.First(w => w.Text == d.Weather).Picture,
                _rightdescription = d.Reply,
                _rightaudio = Spoken(d.Reply),
            })],
            cardTransList = [.. days.Select((d, i) => CardNode(d.Weather, 300, 300, i * 400 - 180, -220))],
            problems = [.. seen.Select(s => Ask(s.Line, days[s.Day].Weather))],
        };
        // The names come from CardNode: the picture is reached through "face" and then "Image", so
        // this has to run after the nodes are made and breaks if one of them gets another name.
        foreach (var card in part.cardTransList) card["face"]["Image"].Fill(26);
        // The node "view" holds the same picture that the part has as img, so a new sprite there
        // is seen in the window at once. Frame, sill and curtains follow it and cover its edges,
        // and the cards come last, on top.
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            new Node("view") { Size = new(World.Width, 660), Position = new(0, 222), With = { view } },
            Box(0, 222, 1900, 660, 40, Color.Clear).Edged(44, "#FFF6E6"),
            Plank(0, -320, 2000, 470),
            Near("curtain", -860, 130, 980),
            Near("curtain", 900, 130, 980).Mirrored(),
            Host(),
            FewAtOnce.Of(part.cardTransList, atOnce: 3),
            .. part.cardTransList,
        ]);
    }

    /// <summary>Wide grey clouds from edge to edge.</summary>
    static Node GreySky() => AsOne([Box(0, 0, 2200, 1300, 0, "#7C889CA0", "#9AA5B690"), .. Enumerable.Range(0, 9).Select(i => Pic("☁️", -860 + i * 215, 300 + i * 37 % 3 * 60, 620).Floating().Lit("#EEF2F8"))]);

    // Whatever weather is read, Fox gets it at once.
    public Node V6()
    {
        // He stands at -330, just where Hill puts the thinking Fox of the question, so after the
        // answer he seems to change clothes on the spot. Here Round is called for each Fox, and a
        // round of 1 leaves him slim.
        Node Fox(Pose pose, Clothes clothes = Clothes.None, Sprite? hat = null, float round = 1) => Round(Friend("fox", -330, pose, 1.4f, Foot, wears: hat).Wears(clothes), round);
        // The first sign of it is there.
        static QuestionPage Hill(string line, string others, string told, Node sign, Mood weather, params IEnumerable<Node> comes) =>
            ToRead(line, others, told, new(Place.Hills, Mood.Evening), 1.3f, AsOne(sign, Friend("fox", -330, Pose.Think, 1.4f, Foot)), [Landscape(new(Place.Hills, weather), 1.3f, 0, 60), .. comes]);
        // Four fixed spots, so a page differs only in the picture and its size. One of them, -60
        // and 390, is high above Fox, who stands at -330.
        static Node Signs(Sprite of, float size) => AsOne(new Vector2[] { new(-780, 130), new(-640, 400), new(-60, 390), new(130, 170) }.Select(at => Pic(of, at.X, at.Y, size).Floating().Bobs(20, -40, .3f)));
        // The word in brackets is the right one and the second text has the wrong ones: the first
        // page has [snowy] against sunny and rainy. The picture after the answer is built anew, so
        // what should stay must be given again at the same place, like the windy tree at -760. In
        // the same way the sun behind a cloud at 130, 300 turns into the full sun.
        return AskOnPages(Place.Hills, "fox",
            Hill("Fox wants to make a snowman. Is it [snowy]?", "sunny, rainy", "Brr! Who is the snowman now?", Signs("❄️", 130), Mood.Snow,
                Fox(Pose.Shoulders, Winter, "woolly-hat", 1.25f), Pic("snowdrift", -330, 330, 330).Floating()),
            Hill("I can't see the sun! It's [cloudy].", "windy, snowy", "Hello? Sun? Where are you?", Signs("☁️", 430), Mood.Day,
                GreySky(), Fox(Pose.PointUp, Winter, null, 1.25f).Looks(0, -8)),
            Hill("Look, the leaves can fly! It's [windy].", "cloudy, sunny", "Help! I can fly, too!", AsOne(Pic("windy tree", -760, -60, 760).Floating(), Signs("🍂", 130)), Mood.Day,
                Pic("windy tree", -760, -60, 760).Floating(), Friend("fox", -230, Pose.Fly, 1.2f, -200).Wears(Rain).Feels(Feeling.Scared), Pic("🧢", 230, 330, 220).Floating().Turned(-30), Pic("🍂", -560, 330, 170).Floating()),
            Hill("Frog wants a puddle. Is it [rainy]?", "snowy, windy", "Splash! Come in, Frog!", AsOne(Signs("💧", 110), Pic("🌧️", -700, 330, 400).Floating()), Mood.Rain,
                Pic("puddle", -330, -390, 620).Floating(), Friend("fox", -330, Pose.Jump, 1.1f, Foot, wears: "☂️").Wears(Rain).Bobs(0, 60, .1f), Friend("🐾🐸", 200, Pose.Cheer, .8f, Foot)),
            Hill("No more wet feet, please! Is it [sunny]?", "cloudy, rainy", "Ahh! Now I'm warm.", AsOne(Pic("🌤️", 130, 300, 430).Floating()), Mood.Day,
                Pic("☀️", 130, 300, 430).Floating(), Fox(Pose.Cheer, Summer, "👒")));
    }

    /// <summary>
    /// The first day is only for the tutorial and is not among the problems, so six days give five
    /// problems. The order of the rows counts: the coat must stay first, or the tutorial's line and
    /// its card no longer fit.
    /// </summary>
    public Node V7()
    {
        (string Clothes, Sprite Picture, string Weather, string Line)[] days =
        [
            ("coat", "🧥", "snowy", "It's cold. Put on your coat!"),
            ("boots", "👢", "rainy", "It's rainy, and my feet are wet!"),
            ("shorts", "🩳", "sunny", "It's hot! My coat is too warm!"),
            ("cap", "🧢", "windy", "It's windy, and my head is cold!"),
            ("gloves", "🧤", "snowy", "Brrr! I have snow in my hands!"),
            ("umbrella", "☂️", "rainy", "It's rainy again. Open it, quick!"),
        ];
        var weather = new Picture(Outside(days[0].Weather)) { Touchable = false, KeepAspect = false };
        // The pictures keep the first day and the problems skip it, so problem n goes with picture
        // n + 1: the boots are problem 0, and their rain is picture 1. The rainbow is again one
        // more, at the end. The field owl holds Fox here, and the scene shows that same node.
        var part = new C2_L15_V7
        {
            img = weather,
            sprites = [.. days.Select(d => (Sprite)Outside(d.Weather)), Outside("rainbow")],
            you_are_right = Spoken("You are right!"),
            cards = [.. days.Select(d => new Card { _identifier = d.Clothes, _sprite = d.Picture })],
            problems = [.. days.Skip(1).Select(d => Ask(d.Line, d.Clothes))],
            owl = Friend("fox", -130, Pose.Point, 1.2f, -430),
        };
        // One hook for each day, so a seventh day needs a seventh number, or the next line runs
        // past the end. Coat and gloves share hook 0, boots and umbrella hook 1, and would cover
        // each other if both hung there at once.
        int[] hooks = [0, 1, 2, 3, 0, 1];
        // An odd hook is in the right column and hooks 2 and 3 are in the lower row: hook 3 gives
        // x = 340 + 360 = 700 and y = -90. Cards 330 wide at 340 and 700 reach from 175 to 865,
        // which fits into the wardrobe, 130 to 910.
        part.cardTransList = [.. days.Select((d, i) => CardNode(d.Clothes, 330, 330, 340 + hooks[i] % 2 * 360, hooks[i] / 2 % 2 == 0 ? 265 : -90))];
        // The tutorial gets the first day's line and the name of its card. "coat" is written out
        // and must equal that day's Clothes, the name its card node was made with.
        return WithTutorial(Scene(part,
        [
            new Backdrop(Place.Bedroom, Mood.Evening),
            Panel("wardrobe", 520, 88, 780, 760, "#C98E5C", Panel("inside", 0, 0, 730, 710, "#9A6844")),
            Panel("window", -560, 190, 760, 560, Color.White, new Node("picture") { With = { weather } }.Fill(2)),
            part.owl,
            FewAtOnce.Of(part.cardTransList),
            .. part.cardTransList,
        ]), days[0].Line, "coat");
    }
}
