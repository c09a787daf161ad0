/*
 * Builds three parts that play in the museum, where pictures come out of their frames. V4 tells
 * four sentences with a scene for each and then asks yes or no about six framed pages; V5 asks for
 * five words, held up by small animals; V6 lets the learner find six pictures on a wall. They
 * share one pattern: a quiet picture is laid out first, and a livelier scene, usually wrapped in
 * Later, is kept ready for when it is named or found. The frames come from Golden, and the paper
 * and pencil pictures from the names stored by PaintTools.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Pictures in golden frames, out of which things come.
public sealed partial class C3_L11
{
    public Node V4()
    {
        // In the same order as the four scenes below: fish, paper, house, brush. The list serves
        // both as the text and as the source of the spoken clips, so the two can't differ.
        string[] told =
        [
            "Fox can draw a fish.",
            "Pip can cut the paper. Snip, snip!",
            "Bear can paint the house blue.",
            "Mouse can't hold the brush. It's too big!",
        ];
        var part = new C3_L11_V4 { isTutorial = true, _contentIndexList = [0, 0, 0, 0], contentList = told, clipList = Spoken(told) };
        part._parent = new Node("scenes") { With = { FishInTheSand(), Later(PaperPips()), Later(BlueHouse()), Later(UnderTheBrush()) } }.Fill();
        // Six claims with picture, answer and the true sentence, then six pages in the same order.
        // Where the claim is false, the page's extra nodes show what is true: for "Pip can cut the
        // cake." the cake stands there at first, and a paper figure comes.
        var scene = YesOrNo(part, [part._parent],
            ("🐟", "Fox can draw a fish.", true, "Fox can draw a fish."),
            ("📄", "Pip can cut the cake.", false, "Pip can cut the paper."),
            ("🏠", "Bear's house is blue now.", true, "Bear's house is blue."),
            ("🖌️", "The brush is too small for Mouse.", false, "The brush is too big."),
            ("✏️", "You can cut with a pencil.", false, "You can draw with a pencil."),
            ("🎨", "An artist can paint.", true, "An artist can paint.")).OnPages(
            Hung(new(Place.Beach), [Fox(-300, Pose.Point, .95f, -330), Sheet(170, 0, 480, 400, Pic("in pencil/🐟", 0, 0, 380))],
                Pic("🐟", 170, 0, 300).Moves(400, 170, .2f, .5f).Turns(-40, .2f, .5f)),
            Hung(new(Place.Kitchen), [Friend("pip", -250, Pose.Hold, 1.2f, -330, "✂️"), Pic("white paper", 60, -10, 330), Pic("🎂", 390, -110, 300)],
                Pic("cut from paper/doing/pip/Cheer", 60, 130, 330).Comes(.2f), Friend("mouse", 400, Pose.Hug, .75f, -330)),
            Hung(new(Place.Meadow), [Pic("house #3F8BE0", 190, 0, 540), Friend("bear", -290, Pose.Hold, .95f, -340, "🖌️")],
                Splat(Color.Blue, -290, 60, 130).Comes(.3f), Splat(Color.Blue, -380, -120, 110).Comes(.5f)),
            Hung(new(Place.Garden), [Friend("mouse", 0, Pose.Cheer, .85f, -270).Feels(Feeling.Effort), Pic("🖌️", 0, 130, 760).Turned(-42).Floating()],
                Pic("💫", 0, 60, 230).Comes(.2f).Floating()),
            Hung(new(Place.Classroom), [Sheet(-60, 10, 760, 470), Pic("✏️", 260, 60, 420).Floating()],
                Pic("in pencil/cat waves", -110, 10, 440).Comes(.2f)),
            Hung(new(Place.LivingRoom), [Artist(120, Pose.Paint, .85f, -320).AtIt()],
                Pic("🌈", -400, 90, 300).Comes(.2f)));
        // The frames are 1120 by 560 within, so at 1.4 they fill 1568 by 784.
        scene["Common"]["pictures"].At(-45, 65).Sized(1.4f);
        return On(Place.Museum, scene);
    }

    /// <summary>
    /// A framed page. The nodes in truth are joined into one and named "truth", so they can be
    /// shown together, and they come last so that they lie over the rest. The frame's mask cuts off
    /// what reaches beyond it.
    /// </summary>
    static Node Hung(Backdrop place, Node[] shown, params Node[] truth) =>
        Golden(0, 0, 1120, 560, [Landscape(place, .75f, 0, 60), .. shown, Later("truth", AsOne(truth))]);

    // It comes to see who is there.
    static Node FishInTheSand() => View(new(Place.Beach), 1.5f, 0, 160,
        Pic("in pencil/🐟", 250, -170, 800),
        Friend("fox", -520, Pose.Sweep, 1.35f, -430, "✏️", "beret").FacingRight(),
        Pic("🐟", 620, 60, 300).Moves(520, 330, .3f, .7f).Floating(),
        Pic("💦", 640, 40, 200).Comes(.3f).Floating());

    /// <summary>
    /// The paper figures come one after another, at .2, .5, .8 and 1.1.
    /// </summary>
    static Node PaperPips() => View(new(Place.Classroom), 1.4f, 200, 40,
    [
        .. SideBySide(4, 300).Select((x, i) => Pic("cut from paper/doing/pip/Cheer", 300 + x, 90, 440).Floating().Comes(.2f + i * .3f)),
        Friend("pip", -560, Pose.Hold, 1.6f, -460, "✂️").Feels(Feeling.Proud),
    ]).Bare();

    static Node BlueHouse() => View(new(Place.Meadow), 1.3f, -200, 60,
        Pic("house #3F8BE0", 170, 60, 900),
        Friend("bear", 540, Pose.Climb, 1, -400).Feels(Feeling.Happy),
        Pic("🖌️", 330, 170, 360).Wobbles(9, .4f).Wobbles(9, 1.4f).Floating(),
        Tin(Color.Blue, -560, -240, 380),
        Friend("🐈", -420, Pose.Eyes, 1, -390).Feels(Feeling.Surprised),
        Splat(Color.Blue, -250, -330, 200));

    /// <summary>
    /// The brush leans by -42 on the inner picture and wobbles on the node around it, so the two
    /// turns stay apart. Mouse trembles at nearly the same moments, as if the weight were hers to
    /// hold.
    /// </summary>
    static Node UnderTheBrush() => View(new(Place.Garden), 1.5f, 200, 40,
        Friend("mouse", 40, Pose.Cheer, 1.2f, -370).Feels(Feeling.Effort).Trembles(.3f).Trembles(1.5f),
        AsOne(Pic("🖌️", 0, 0, 1150).Turned(-42).Floating()).At(60, 220).Wobbles(5, .4f).Wobbles(5, 1.5f),
        Pic("tufts", 0, -400, 1100).Floating());

    // Small friends of the museum hold the words.
    public Node V5()
    {
        (string Word, Sprite Picture, string Told, string Asked)[] words =
        [
            ("paper", PictureOf("paper"), "Paper. I draw on paper.", "What can you draw on?"),
            ("picture", PictureOf("picture"), "Picture. The picture is on the wall.", "What is on the wall?"),
            ("brush", "🖌️", "Brush. I paint with a brush.", "What can you paint with?"),
            ("artist", PictureOf("artist"), "Artist. She is an artist.", "Who can paint pictures?"),
            ("pencil", "✏️", "Pencil. I draw with a pencil.", "What can you draw with?"),
        ];
        // The order of the questions, as positions in words: 2 comes first, so it begins with the
        // brush, then paper, pencil, artist and picture. The pictures and the problems both follow
        // this list, so it must name existing words.
        int[] asked = [2, 0, 4, 3, 1];
        // Made before the part because the same two nodes are needed twice: the part fills them,
        // and the scene shows them.
        var (picture, found) = (new Picture { Touchable = false }, Text("", 110, 0, 0, 520, 140, Color.White, weight: 800));
        var part = new C3_L11_V5
        {
            contentList = [.. words.Select(w => w.Told)], clipList = Spoken(words.Select(w => w.Told)),
            spriteList = [.. words.Select(w => w.Picture)], spriteIndexList = asked,
            items = [.. words.Select(w => new TapItem { _identifier = w.Word })],
            problems = [.. asked.Select(i => Ask(words[i].Asked, words[i].Word))],
            questionImg = picture, putText = found.Get<Label>(),
        };
        // Word i stands at -650 + i * 335, so the five are at -650, -315, 20, 355 and 690. The
        // holders below use the same sum and are laid down earlier, so each animal is behind its
        // own word. A new word needs a new holder.
        part.itemObjs = [.. words.Select((w, i) => ItemNode(w.Word, 330, 130, -650 + i * 335, -275))];
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 78;
        // What is named does what it's good for.
        Node[] acts = [.. words.Select(w => Later(OutOfItsFrame(w.Word)))];
        // Pairs word and scene by position. The same nodes are also put last into the scene below,
        // so that a picture coming alive covers the words.
        foreach (var (item, act) in part.itemObjs.Zip(acts)) item["right"].Add(new ComesAlive { Does = act, Stays = false });
        string[] holders = ["🐁", "🐈", "🐇", "🐿️", "🐒"];
        return On(Place.Museum, Scene(part,
        [
            Landscape(new(Place.Museum), 1.3f, 0, 80),
            Golden(-170, 200, 560, 500, Box(0, 0, 600, 540, 0, "#FFF6E0", "#FFD9C2"), Group("seen", 0, 0, 480, 480, picture)),
            Group("top", 480, 330, 600, 120,
                Flat("what", 0, 0, 560, 120, Color.Blue).Says("What is it?"),
                Later(Flat("who", 0, 0, 560, 120, Color.Orange).Says("Who is it?"))),
            Box(480, 150, 600, 170, 26, "#D9A441", "#B87F22").Shaded(10),
            Group("found", 480, 150, 0, 0, found),
            Friend("rabbit", -760, Pose.Point, .8f, -150),
            .. holders.Select((who, i) => Friend(who, -650 + i * 335, Pose.Eyes, who == "🐁" ? 1 : .62f, -260).Floating()),
            .. part.itemObjs,
            .. acts,
        ]));
    }

    /// <summary>
    /// One scene for each word of V5. The last arm is the pencil's, and it also takes any word
    /// without an arm of its own, so a new word needs one here or it will show the pencil.
    /// </summary>
    static Node OutOfItsFrame(string word) => word switch
    {
        "paper" => View(new(Place.Museum), 1.4f, -200, 60,
            AsOne(Cut("M 0 0 L 520 -190 L 150 70 Z", 0, "#FFFFFF", "#E3E9F6"), Cut("M 150 70 L 520 -190 L 220 150 Z", 0, "#D3DBEC", "#B4C0DA"), Friend("🐁", 190, Pose.Cheer, 1.1f, 10).Floating()).At(-700, -60).Moves(-60, 190, .1f, 1.2f),
            Friend("rabbit", 560, Pose.Eyes, 1.25f, -430).Feels(Feeling.Surprised)),
        "picture" => View(new(Place.Museum), 1.5f, 200, 60,
            Golden(-360, 120, 620, 620, Box(0, 0, 660, 660, 0, "#FFD9E6", "#FFB8A8")), Pic("cat with a crown", -360, 90, 560).Moves(330, -130, .2f, .7f).Grows(1.3f, .2f, .7f)),
        "brush" => View(new(Place.Museum), 1.5f, 0, 60,
            Pic("🌈", -120, 160, 1100).Comes(.2f).Floating(), Friend("rabbit", 420, Pose.Hold, 1.45f, -450, "🖌️").Feels(Feeling.Proud), Splat(Color.Blue, -620, -250, 260).Comes(.5f), Splat(Color.Red, -320, -330, 200).Comes(.7f)),
        "artist" => View(new(Place.Museum), 1.4f, 0, 60,
            Artist(300, Pose.Paint, 1.08f, -430).AtIt(), Friend("🐒", -540, Pose.Cheer, 1.2f, -410, wears: "king's crown")),
        _ => View(new(Place.Museum), 1.4f, 200, 60,
            Sheet(-260, 60, 980, 720), Pic("in pencil/🐿️", -300, 60, 640).Comes(.1f), Pic("✏️", 90, 160, 420).Moves(260, 60, .1f, .5f).Floating(), Friend("🐿️", 620, Pose.Clap, 1.15f, -420)),
    };

    // Bear and Mouse visit them, and all of them are so good that they come out.
    public Node V6()
    {
        // The third number of the vector is the width of the picture, not a depth.
        static Node Hangs(Vector3 at, float height, params Node[] picture) => Golden(at.X, at.Y, at.Z, height, picture);
        // Larger than the widest and highest picture here, 340 and 270, so the mask has no empty
        // corners to show.
        static Node Sky(Color top, Color bottom) => Box(0, 0, 600, 500, 0, top, bottom);
        // Place and width of the six frames. What is named, such as the cat, isn't hung with its
        // frame but laid over it by Playing at the same place, so it can leave while the
        // background stays. Playing repeats width and height as plain numbers, so a change of size
        // belongs in both.
        Vector3 cat = new(-735, 210, 250), boat = new(-325, 290, 340), apple = new(85, 275, 270), moon = new(-735, -150, 250), tree = new(-325, -120, 270), king = new(85, -120, 230);
        // Kept by name because the Instead nodes below must refer to these very two, when another
        // Bear or Mouse acts in their place.
        Node bear = Friend("bear", 740, Pose.Wave, 1.05f, -400), mouse = Friend("mouse", 430, Pose.Cheer, .85f, -380);
        // The questions may come in any order, as they name their answer, but the replies follow
        // the order of the Playing entries: the second question leads to the moon, which is third
        // there, and so to "Good night, moon!". In the moves, the last two numbers are start and
        // length: the cat's second leap starts at .7 and takes .4, so she sits down at 1.1.
        return new C3_L03_V8().LooksFor(Place.Museum,
            [
                Landscape(new(Place.Museum), 1.15f, 100, 60),
                Hangs(cat, 270, Sky("#FFD9E6", "#FFB8A8")),
                Hangs(boat, 250, Sky("#BFE6FF", "#E8F6FF"), Stretched("scenery/sea", 0, -80, 460, 160)),
                Hangs(apple, 270, Sky("#F4FBD8", "#CFE8A0")),
                Hangs(moon, 240, Sky("#2F3A80", "#6C74C8"), Pic("⭐", -90, 70, 40), Pic("⭐", 100, 50, 30)),
                Hangs(tree, 260, Sky("#CFEFFF", "#FFF6D6"), Stretched("scenery/lawn", 0, -90, 360, 110)),
                Hangs(king, 260, Sky("#E6DAFF", "#B9A2EE")),
                bear,
                mouse,
            ],
            [
                Playing("cat", cat.X, cat.Y, 250, 270, Pic("🐈", cat.X, cat.Y, 240),
                    Friend("🐈", cat.X, Pose.Jump, .9f, 100).Moves(300, -50, .1f, .5f).Moves(740, 130, .7f, .4f).Does(Pose.Sit, 1.1f)),
                Playing("apple", apple.X, apple.Y, 270, 270, Pic("🍎", apple.X, apple.Y, 252),
                    AsOne(new Instead { of = bear }),
                    AsOne(new Instead { of = mouse }),
                    Pic("🍎", apple.X, apple.Y, 252).Wobbles(8, .8f).Floating(),
                    Friend("bear", 350, Pose.Beg, 1.15f, -400).Feels(Feeling.Hungry).Looks(-8, -8)),
                Playing("moon", moon.X, moon.Y, 250, 240, Pic("🌙", moon.X, moon.Y, 205),
                    AsOne(new Instead { of = bear }),
                    Box(0, 0, 2400, 1500, 0, "#1E2860B0"),
                    Pic("soft light", moon.X + 90, 170, 900).Floating(),
                    Pic("🌙", moon.X, moon.Y, 205).Moves(moon.X + 90, 170, .1f, .8f).Grows(1.8f, .1f, .8f).Floating(),
                    Friend("bear", 700, Pose.SitOnTheGround, 1.05f, -400).Feels(Feeling.Asleep),
                    Pic("💤", 850, 240, 190).Comes(.7f).Floating()),
                Playing("tree", tree.X, tree.Y, 270, 260, Pic("🌳", tree.X, tree.Y, 230),
                    Pic("🌳", tree.X, tree.Y, 230).Grows(1.9f, .1f, .7f).Moves(tree.X, tree.Y + 80, .1f, .7f).Floating(),
                    Pic("🐦", tree.X - 110, 60, 130).Comes(.8f).Floating(),
                    Pic("🐿️", tree.X + 110, 20, 130).Comes(1).Floating()),
                Playing("king", king.X, king.Y, 230, 260, Pic("🤴🏻", king.X, king.Y, 210),
                    Friend("🤴🏻", king.X, Pose.Wave, .68f, -400).Comes(.1f)),
                Playing("boat", boat.X, boat.Y, 340, 250, Pic("⛵", boat.X, boat.Y, 235),
                    AsOne(new Instead { of = mouse }),
                    AsOne(Friend("mouse", -170, Pose.Wave, .8f, -110).Floating(), Pic("⛵", 0, 0, 560).Floating()).At(-1300, -110).Moves(80, -110, .1f, 1),
                    Stretched("scenery/sea", 0, -900, 2300, 420).Moves(0, -430, .1f, .6f)),
            ],
            ("Find the picture of a cat.", "cat"),
            ("It's night in this picture.", "moon"),
            ("I can see the sea in this picture.", "boat"),
            ("I'm hungry! Where is the picture of an apple?", "apple"),
            ("The artist can draw a tree. Find it!", "tree"), ("Who has a crown?", "king"))
            .Replies("Meow! What a nice picture!", "It's only a picture, Bear. You can't eat it!", "Good night, moon!",
                "The tree is green.", "Good morning, king!", "Sail away, little boat!");
    }
}
