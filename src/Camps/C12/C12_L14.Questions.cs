/*
 * Builds the exercises and picture scenes for a set of words about agreeing, arguing and choosing.
 * Four public methods each return a finished Node; the private helpers are pieces they draw with,
 * such as a two-coloured house or a wrong-answer spot. V3 pairs word cards with before-and-after
 * scenes, V4 sets reading pages with three choices, V5 fills gaps in sentences, and V9 asks which
 * of two spots fits a sentence. In V5 each scene is a lambda that picks its pieces by the done
 * flag, so both states of a picture stay together. The methods assign no fields, so they don't
 * depend on being called in turn.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who agrees, who disagrees, and who only shouts.
public sealed partial class C12_L14
{
    // One for Hugo, half in each colour.
    static Node House(Color left, Color right) => AsOne(Box(-75, -170, 150, 220, 8, left), Box(75, -170, 150, 220, 8, right), Cut("M -170 0 L 0 -130 L 170 0 Z", 12, "#B97C48", "#8F5C33").At(0, -60), Oval(0, -210, 90, 110, "#5E3826"));

    // He runs in it.
    static Node Wheel(float x, float y, float size) => AsOne(Cut("M 0 -120 L 190 200 L -190 200 Z", 14, "#8EC9F5", "#4FA3E0").Sized(size).At(x, y - 120 * size), Pic("🛞", x, y, 560 * size).Floating(), Oval(x, y, 390 * size, 390 * size, "#FFF6E0"));

    /// <summary>Somebody who isn't meant: what they do has another name.</summary>
    static Node Others(string name, float x, params IEnumerable<IPiece?> who) => Spot(name, x, -60, 620, 640, AsOne(who));

    /// <summary>
    /// The distance between the two friends grows with their size: each stands 205 * size from x,
    /// so a bigger pair doesn't run into itself. With x 560 and size 1.05 the offset is 215.25,
    /// which puts them at 344.75 and 775.25. Here x is the middle of the pair and not the place of
    /// either friend, so a caller that moves the surrounding spot has to move this x as well. The
    /// height y goes to both unscaled. Only the left friend gets FacingRight; the right one keeps
    /// the direction its pose has by itself.
    /// </summary>
    static Node Shouting(string left, string right, float x, float size, float y = -400) => AsOne(
        Friend(left, x - 205 * size, Pose.Shout, size, y).Feels(Feeling.Angry).FacingRight(),
        Friend(right, x + 205 * size, Pose.Shout, size, y).Feels(Feeling.Angry));

    /// <summary>
    /// The six cards and the six (scene, caption, scene) tuples stand in the same order: fair,
    /// against, prefer, argue, agree, disagree. A tuple carries no word of its own, so its place in
    /// the list is what ties it to a card; add, remove or reorder both together. In the argue scene
    /// nine crumbs fan out from one point: i = 0 to 8 gives x from -220 to 220 in steps of 55, and
    /// i % 3 gives heights of 330, 240 and 150. Their second Moves starts from .6 + i * .05, which
    /// is .5 after the first, so the crumbs go in a ripple and not all at once.
    /// </summary>
    public Node V3() => PhotoWall("mei", Place.Party,
        [
            Taught("fair", "Two friends, one cake: you cut, and I choose. That's fair!", "One cuts, and the other chooses. Where do you see that?"),
            Taught("against", "Bear is against sharing, but his cake is against Bear.", "Who says \"stop\" with his whole arm?"),
            new("prefer", Small, "Mouse prefers the small piece, because she wants to dance later.", "Who chooses one and leaves the other?"),
            Taught("argue", "Crumbs fly when two friends argue with their mouths full.", "Who stands nose to nose?"),
            Taught("agree", "We all agree: cake for breakfast was a good idea.", "Who thinks the same?"),
            Taught("disagree", "Pip and Zarir disagree about olives, so Zarir gets them all.", "Who says \"not for me\" and smiles?"),
        ],
        (View(Place.Kitchen, 1.3f, Mood.Day, Friend("fox", -560, Pose.Hold, 1.35f, -420, "table-knife").FacingRight(), Table(0, -380, 560, 260), Pic("🍰", -130, 0, 240), Pic("🍰", 130, 0, 240), Friend("rabbit", 580, Pose.Think, 1.35f, -420)),
            "\"I choose both!\" No, Rabbit, that isn't fair.", View(Place.Kitchen, 1.5f, Mood.Day,
                Friend("fox", -430, Pose.Shoulders, 1.35f, -420).FacingRight().Feels(Feeling.Angry), Friend("rabbit", 330, Pose.Cheer, 1.2f, -420).Feels(Feeling.Yummy), Pic("🍰", 90, 30, 300).Floating(), Pic("🍰", 590, 30, 300).Floating())),
        (View(Place.Party, 1.6f, Mood.Day, Pic("🎂", -260, 120, 980).Turned(-8).Floating().Turns(-16, .3f, 1), Friend("bear", 130, Pose.Refuse, 1.45f, -520).FacingRight().Feels(Feeling.Angry)),
            "The cake is against Bear, and it's winning.", View(Place.Party, 1.5f, Mood.Evening,
                Friend("bear", 0, Pose.SitOnTheGround, 1.4f, -430).Feels(Feeling.Surprised), Pic("🎂", 0, 700, 560).Floating().Moves(0, 270, .2f, .5f).Turns(-12, .6f, .2f))),
        (View(Place.Garden, 1.4f, Mood.Day, Pic("🎂", 420, 10, 860), Friend("mouse", -360, Pose.Hold, 1.3f, -420, "🍰").Feels(Feeling.Happy)),
            "She prefers the small piece … of every cake!", View(Place.Garden, 1.4f, Mood.Evening,
                Friend("mouse", -480, Pose.Eat, 1.4f, -420, "🍰").Feels(Feeling.Yummy), Pic("🎂", 60, -160, 460), Pic("🎂", 430, -160, 460), Pic("🎂", 800, -160, 460))),
        (View(Place.Kitchen, 2, Mood.Day, 
            Friend("fox", -230, Pose.Ask, 1.6f, -600).Feels(Feeling.Angry).FacingRight().Looks(8, 1), Friend("rabbit", 230, Pose.Ask, 1.55f, -600).Feels(Feeling.Angry).Looks(-8, 1),
            AsOne(Enumerable.Range(0, 9).Select(i => Oval(0, 60, 34, 26, "#E8A25A", "#B97B4B").Moves(-220 + i * 55, 330 - i % 3 * 90, .1f + i * .05f, .5f).Moves(-300 + i * 75, -300, .6f + i * .05f, .7f)))),
            "They argue, and the birds eat the crumbs.", View(Place.Garden, 1.5f, Mood.Day,
                Friend("fox", -560, Pose.Ask, 1.3f, -430).FacingRight().Feels(Feeling.Angry), Friend("rabbit", 560, Pose.Ask, 1.3f, -430).Feels(Feeling.Angry), AsOne(new[] { -160f, 160 }.Select(x => Friend("🐦", x, Pose.Bow, .95f, -430))))),
        (View(Place.Bedroom, 1.2f, Mood.Day,
            Friend("pip", -560, Pose.Cheer, 1.2f, -400).Wears(Clothes.Pyjamas), Pic("🎂", 0, -190, 460), Friend("mei", 540, Pose.Cheer, 1.2f, -400).Wears(Clothes.Pyjamas)),
            "And now they agree about their tummies, too. Ouch!", View(Place.Bedroom, 1.3f, Mood.Evening,
                Friend("pip", -420, Pose.Lie, 1.3f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Sick), Friend("mei", 400, Pose.SitOnTheGround, 1.35f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Sick))),
        (View(Place.Market, 1.3f, Mood.Day, Friend("pip", -420, Pose.Refuse, 1.4f, -420).Feels(Feeling.Friendly), Friend("zarir", 360, Pose.Eat, 1.45f, -420, "🫒"), Pic("🫒", 700, -280, 190), Pic("🫒", 800, -180, 170)),
            "Forty olives later, Zarir says \"not for me\", too.", View(Place.Market, 1.4f, Mood.Evening,
                Friend("zarir", -160, Pose.Refuse, 1.4f, -420).Feels(Feeling.Sick), Friend("pip", 560, Pose.Laugh, 1.2f, -420), Pic("🫒", -640, -270, 260))));

    // One locker beside the other.
    static Node Corridor(params IEnumerable<IPiece?> with) => View(new(Place.Classroom) { Without = Furnishing.All }, 1.5f, 0, 40,
        AsOne(SideBySide(11, 184).Select((x, i) => AsOne(Box(x, 60, 174, 640, 10, Strong[i % 5].Lighter(.35f), Strong[i % 5].Lighter(.1f)),
            AsOne(SideBySide(3, 30).Select(at => Box(x, 270 + at, 80, 12, 6, Strong[i % 5]))), Oval(x + 56, 40, 26, 26, "#FFE9A8")))),
        AsOne(with));

    /// <summary>
    /// Each ToRead names its word first, and that same word must also be one of the three choices
    /// after it; its place changes from page to page (second, first, third, second, first, third),
    /// so position gives nothing away. The pieces after the scene are the ones added to it. On the
    /// fair page the buns use the same formula as the four friends, -780 + i * 340, so both land on
    /// -780, -440, -100 and 240; a fifth friend needs Range(0, 5) too. The buns come at .1, .25, .4
    /// and .55, and all move at .8, after the last has come.
    /// </summary>
    public Node V4()
    {
        // Fixes the place to the school yard and hands zoom, hour and pieces on to View, so three
        // of the pages can't drift apart in their setting. Being static, it can't capture locals:
        // the ball has to be passed in as a piece. That same ball object is also given to Instead,
        // so the scene and the replacement must go on using one variable; a second Pic with equal
        // numbers would be a different object. The moving ball that follows repeats -240, -290 and
        // 280, so it starts exactly where the still one lay and doesn't jump.
        static Node Yard(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.SchoolYard, zoom, hour, with);
        var ball = Pic("⚽", -240, -290, 280);
        return AskOnPages(Place.SchoolYard, "rabbit",
            ToRead("agree", ["argue", "agree", "against"], "You say yes, and I say yes.", "We agree, so the ball game can begin.",
                Yard(1.2f, Mood.Day, Friend("pip", -600, Pose.Hold, 1.3f, -400, "👍"), Friend("jun", 160, Pose.Hold, 1.3f, -400, "👍"), ball),
                new Instead { of = ball }, Pic("⚽", -240, -290, 280).Moves(-60, -290, .1f, .4f).Moves(-450, -290, .6f, .5f).Moves(-60, -290, 1.2f, .5f)),
            ToRead("disagree", ["disagree", "fair", "agree"], "You say red, and I say blue, with a smile.", "Friends can disagree and still share an umbrella.",
                Yard(1.5f, Mood.Rain, Friend("fox", -520, Pose.Hold, 1.3f, -440, "🔴").FacingRight(), Friend("rabbit", 40, Pose.Hold, 1.3f, -440, "🔵")),
                Pic("☂️", -230, 270, 620).Floating().Comes(.1f)),
            ToRead("argue", ["change your mind", "prefer", "argue"], "Both want the swing, and nobody listens.", "When they argue, the swing is free for me.",
                View(Place.Park, 1.3f, Mood.Day, Pic("scenery/swing", -190, 10, 960), Friend("bear", -720, Pose.Shout, 1.05f, -400).Feels(Feeling.Angry).FacingRight(), Friend("fox", 360, Pose.Shout, 1.05f, -400).Feels(Feeling.Angry)),
                Friend("mouse", -130, Pose.Sit, .95f, -340).Feels(Feeling.Happy).Comes(.1f).Bobs(0, 60, .4f, .5f)),
            ToRead("change your mind", ["against", "change your mind", "agree"], "Yesterday I wanted a dog. Today I want a hamster.", "You may change your mind as often as your socks.",
                Yard(1.4f, Mood.Evening, Friend("panda", -260, Pose.Think, 1.45f, -440), Friend("🐕", -720, Pose.Stand, 1, -400)),
                Pic(Hugo, 170, -190, 400).Comes(.1f), Pic("🧦", 100, 260, 220).Floating().Comes(.4f)),
            ToRead("fair", ["fair", "argue", "disagree"], "Everybody gets the same.", "Four friends and four buns: that's fair.",
                View(Place.Market, 1.2f, Mood.Day, new[] { "fox", "rabbit", "mei", "mouse" }.Select((who, i) => Friend(who, -780 + i * 340, Pose.Beg, 1, -400))),
                [.. Enumerable.Range(0, 4).Select(i => Pic("🥯", -780 + i * 340, 250, 170).Floating().Comes(.1f + i * .15f).Moves(-780 + i * 340, -215, .8f, .4f))]),
            ToRead("against", ["prefer", "agree", "against"], "No! I don't want this!", "Snail is against running in the corridor.",
                Corridor(Friend("snail", -500, Pose.Stand, 1.7f, -400), Friend("fox", 180, Pose.Run, 1.2f, -400).FacingRight(), Pic("💨", -130, -260, 240).Floating()),
                Says("No running!", -300, 350, 560).Comes(.1f)));
    }

    // Everybody wants the best for Hugo, and he only wants the nuts.
    public Node V5() => MissingWords.Ask(new NamedHere(), Place.Classroom,
        new("\"Red!\" \"Green!\" Why do Fox and Rabbit …", "argue", "fair, against", "Red! Green! Red! And now it's yellow, and so is Hugo.", new(Place.Garden), done =>
        [
            done ? House(Color.Yellow, Color.Yellow).Sized(1.55f).At(-130, 130) : House(Color.Red, Color.Green).Sized(1.55f).At(-130, 130),
            done ? AsOne(Friend("panda", -640, Pose.Paint, 1.2f), Pic(Dyed("hamster sits", "#FFD84A"), 300, -60, 760).Floating()) : AsOne(Friend("fox", -640, Pose.Shout, 1.15f).Feels(Feeling.Angry).FacingRight(),
                Friend("rabbit", 340, Pose.Shout, 1.1f).Feels(Feeling.Angry)),
        ]),
        new("\"Hugo is lovely!\" says Pip. \"Yes, he is!\" says Mei. They …", "agree", "against, fair", "Everybody agrees, and Hugo agrees most.", new(Place.Park), done =>
        [
            Friend("pip", -640, done ? Pose.Clap : Pose.Point, 1.2f).FacingRight(), Friend("mei", 380, done ? Pose.Clap : Pose.Point, 1.15f),
            done ? AsOne(Friend("🐹", -130, Pose.Cheer, 1.25f), Pic("❤️", -360, 330, 190).Floating().Comes(.2f), Pic("❤️", 110, 350, 170).Floating().Comes(.5f)) : Pic(Hugo, -130, -90, 520),
        ]),
        new("One nut from Fox, and one nut from Rabbit. That's …", "fair", "argue, against", "One for the left cheek, and one for the right!", new(Place.LivingRoom), done =>
        [
            done ? AsOne(Pic(Full, -130, 10, 760), Pic("🌰", -130, 42, 84).Turned(180).Floating()).Bobs(0, 30, .2f).Bobs(0, 30, .9f) : AsOne(Friend("fox", -600, Pose.Hold, 1.2f, holds: "🌰").FacingRight(),
                Pic(Hugo, -130, -110, 470), Friend("rabbit", 340, Pose.Hold, 1.15f, holds: "🌰")),
        ]),
        new("The slide or the wheel? Which one does Hugo …", "prefer", "argue, agree", "He prefers the wheel. Come back, Hugo!", new(Place.Bedroom), done =>
        [
            Pic("scenery/slide", -560, 0, 640),
            done ? AsOne(Wheel(0, 40, 1.1f), Pic("hamster jumps", 0, 50, 480).Floating()).Moves(460, 0, .9f, 1.4f) : AsOne(Wheel(230, 40, 1.1f), Pic("hamster jumps", -190, -170, 330).Floating()),
        ]),
        new("\"No soup for hamsters!\" Bear is …", "against", "argue, prefer", "Bear is against soup for hamsters. He eats it himself.", new(Place.Kitchen), done =>
        [
            done ? Friend("bear", -360, Pose.Eat, 1.3f, holds: "soup").Feels(Feeling.Yummy) : AsOne(Friend("bear", -480, Pose.Refuse, 1.3f).Feels(Feeling.Angry).FacingRight(), Pic("🍲", -60, -230, 280)),
            done ? Friend("🐹", 260, Pose.Cry, 1).Feels(Feeling.Sad) : Pic(Hugo, 310, -110, 470),
        ]),
        new("First blue, then yellow! Panda, you may always …", "change your mind", "fair, against", "Blue and yellow make green! Did the paint change its mind?", new(Place.Classroom), done =>
        [
            done ? AsOne(House(Color.Green, Color.Green).Sized(1.55f).At(-130, 130), Friend("panda", -640, Pose.Head, 1.2f).Feels(Feeling.Surprised), Pic(Dyed("hamster sits", "#7CCB6A"), 310, -60, 760).Floating())
                : AsOne(House("#4AA3F5", "#4AA3F5").Sized(1.55f).At(-130, 130), Friend("panda", -640, Pose.Hold, 1.2f, holds: "🖌️"), Pic("💛", -130, 210, 200).Floating(), Pic(Hugo, 310, -110, 470)),
        ]));

    // Both pairs have room around them.
    static QuestionPage Apart(QuestionPage asked)
    {
        // Subtracting a negative number adds, so a spot left of 200 goes 170 further left and any
        // other goes 20 to the right; the height stays. On the first closing page -180 becomes
        // -350 and 560 becomes 580, and the gap grows from 740 to 930. This works because each
        // page there has one spot on either side of 200; two spots on the same side would shift
        // together and gain no room. The spots are changed in place and the same page is returned,
        // so run it once per page: a second pass would take -350 on to -520.
        foreach (var pair in asked.Spots) pair.Position -= new Vector2(pair.Position.X < 200 ? 170 : -20, 0);
        return asked;
    }

    /// <summary>
    /// Ten pages, each with a sentence, the word it asks for, and a View with two spots. The Spot
    /// whose name equals that word is the answer, so the two strings must be changed together, and
    /// the name given to Others must differ from them. Spot takes its first picture as one AsOne
    /// piece and then the pieces of a second picture, while Others has just the one. The answer is
    /// on the left on five pages and on the right on five. The array is typed because the bare
    /// new(...) items and Select need a known type; spreading the Select runs Apart once on each
    /// page before AskOnPages gets them.
    /// </summary>
    public Node V9() => Closing(AskOnPages(Place.Theatre, "mouse", [.. new QuestionPage[] {
        new("Two thumbs go up at the same time.", "agree",
            View(Place.Park, 1.2f, Mood.Day,
                Spot("agree", -180, -20, 620, 700,
                    AsOne(Friend("pip", -330, Pose.Hold, 1.15f, holds: "👍"), Friend("mei", -20, Pose.Hold, 1.15f, holds: "👍")),
                    Friend("pip", -330, Pose.Cheer, 1.15f), Friend("mei", -20, Pose.Cheer, 1.15f), Pic("👍", -330, 380, 210).Floating().Comes(.1f), Pic("👍", -20, 380, 210).Floating().Comes(.3f)),
                Others("argue", 560, Shouting("fox", "rabbit", 560, 1.05f)))),
        new("\"I see it differently,\" she says with a smile.", "disagree",
            View(Place.Beach, 1.4f, Mood.Day,
                Others("argue", -160, Shouting("bear", "zarir", -160, 1)),
                Spot("disagree", 560, -20, 640, 700,
                    AsOne(Friend("mei", 400, Pose.Refuse, 1.15f).Feels(Feeling.Friendly), Friend("jun", 730, Pose.Hold, 1.15f, holds: "🍉")),
                    Friend("mei", 400, Pose.Hold, 1.15f, holds: "🍦").Feels(Feeling.Happy).Looks(8), Friend("jun", 730, Pose.Hold, 1.15f, holds: "🍉").Feels(Feeling.Happy).Looks(-8),
                    Pic("💛", 400, 400, 150).Floating().Comes(.2f), Pic("💚", 730, 400, 150).Floating().Comes(.4f)))),
        new("They're as loud as two trumpets.", "argue",
            View(Place.Library, 1.3f, Mood.Day,
                Spot("argue", -160, -20, 660, 700, Shouting("fox", "rabbit", -160, 1.15f),
                    Friend("fox", -340, Pose.PlayTheTrumpet, 1.15f).FacingRight(), Friend("rabbit", 60, Pose.PlayTheTrumpet, 1.15f)),
                Others("agree", 580, Friend("owl", 440, Pose.Read, 1.05f), Friend("pip", 740, Pose.Read, 1.05f)))),
        new("There are two cups, and Mouse takes the small one.", "prefer",
            View(Place.Kitchen, 1.7f, Mood.Day,
                Spot("prefer", -120, -60, 700, 640, AsOne(Pic("🥤", 60, -60, 620), Friend("mouse", -330, Pose.Hold, 1.2f, -400, "🥤")),
                    Pic("🥤", 60, -60, 620), Friend("mouse", -330, Pose.Drink, 1.2f, -400, "🥤"), Pic("❤️", -330, 250, 170).Floating().Comes(.4f)),
                Others("against", 620, Friend("bear", 620, Pose.Refuse, 1.25f).Feels(Feeling.Angry)))),
        new("You cut it, and I choose.", "fair",
            View(Place.Party, 1.2f, Mood.Day,
                Others("unfair", -220, Friend("panda", -380, Pose.Hold, 1.15f, holds: "🎂"), Friend("snail", -30, Pose.Stand, 1.1f).Feels(Feeling.Sad)),
                Spot("fair", 540, -20, 680, 700,
                    AsOne(Friend("fox", 350, Pose.Hold, 1.1f, holds: "table-knife").FacingRight(), Pic("🍰", 480, -260, 190), Pic("🍰", 640, -260, 190), Friend("rabbit", 780, Pose.Think, 1.1f)),
                    Friend("fox", 350, Pose.Eat, 1.1f, holds: "🍰"), Friend("rabbit", 780, Pose.Eat, 1.1f, holds: "🍰")))),
        new("Bear holds up his paw. He doesn't want homework on the moon.", "against",
            View(Place.Space, 1.2f, Mood.Day,
                Spot("against", -160, -20, 640, 740, AsOne(Friend("bear", -240, Pose.Refuse, 1.35f).Feels(Feeling.Angry), Pic("📚", 80, -230, 290)),
                    Friend("bear", -240, Pose.Kick, 1.35f).FacingRight(), Pic("📚", 80, -230, 290).Floating().Moves(620, 470, .2f, 1.3f).Turns(200, .2f, 1.3f)),
                Others("agree", 600, Friend("robot", 470, Pose.Read, 1.05f), Friend("mei", 760, Pose.Read, 1.05f)))),
        new("Yesterday it was cats, and today it's hamsters!", "change your mind",
            View(Place.Garden, 1.5f, Mood.Evening,
                Spot("change your mind", 480, -20, 760, 740,
                    AsOne(Friend("🐈", 770, Pose.Sit, .9f).Feels(Feeling.Surprised), Friend("panda", 480, Pose.Think, 1.25f), Pic(Hugo, 190, -240, 330)),
                    Friend("🐈", 770, Pose.Walk, .9f).FacingRight().Feels(Feeling.Angry).Moves(860, Ground, .1f, 1.6f), Friend("panda", 480, Pose.Cheer, 1.25f), Pic(Hugo, 190, -240, 330).Bobs(0, 70, .2f), Pic("❤️", 190, 30, 170).Floating().Comes(.2f)),
                Others("prefer", -330, Friend("fox", -430, Pose.Clap, 1.1f), Friend("🐕", -130, Pose.Sit, .9f)))),
        new("\"I don't agree, because dogs can help people,\" says Fox to Rabbit.", "disagree",
            View(Place.Street, 1.3f, Mood.Day,
                Spot("disagree", -120, -20, 760, 700,
                    AsOne(Friend("fox", -350, Pose.Explain, 1.15f), Friend("🐕", -80, Pose.Sit, .8f), Friend("rabbit", 170, Pose.Refuse, 1.1f).Feels(Feeling.Friendly)),
                    Friend("fox", -350, Pose.Cheer, 1.15f), Friend("🐕", -80, Pose.Cheer, .8f), Friend("rabbit", 170, Pose.Hold, 1.1f, holds: "🐈")),
                Others("argue", 680, Shouting("jun", "mei", 650, .95f)))),
        new("Everybody gets one turn, even Snail.", "fair",
            View(Place.Park, 1.1f, Mood.Day,
                Spot("fair", 420, 0, 900, 760,
                    AsOne(Pic("scenery/slide", 250, -90, 700), Friend("snail", 620, Pose.Stand, .9f), Friend("pip", 820, Pose.Stand, .9f)),
                    Pic("scenery/slide", 250, -90, 700), Friend("snail", 60, Pose.Stand, .9f, 160).Moves(420, -280, .2f, 1.4f), Friend("pip", 820, Pose.Clap, .9f)),
                Others("unfair", -330, Pic("⚽", -480, -300, 190), Pic("🏀", -200, -300, 190), Friend("bear", -340, Pose.Sit, 1.05f, -380).Feels(Feeling.Proud)))),
        new("\"You're right about that,\" says Fox.", "agree",
            View(Place.Theatre, 1.4f, Mood.Day,
                Others("disagree", -220, Friend("zarir", -390, Pose.Refuse, 1.1f), Friend("mei", -60, Pose.Refuse, 1.1f)),
                Spot("agree", 560, -20, 680, 700,
                    AsOne(Friend("fox", 390, Pose.Explain, 1.2f), Friend("owl", 730, Pose.Listen, 1.2f)),
                    Together("fox", Pose.ShakeHands, "owl", 560, 1.2f), Pic("🎉", 560, 360, 230).Floating().Comes(.3f)))) }.Select(Apart)]), Grows.Cake)
        .Ends("mouse", "He says, \"I think that cake is better than chalk.\"")
        .Farewell(([("owl laughs", "We all agree: Hugo has eaten the chalk, too.")],
            Class(1.6f, Friend("owl", -440, Pose.Laugh, 1.5f, -480), Pic(Full, 330, -90, 680))));
}
