/*
 * Makes three games of the treasure hunt: choosing what helps in six scenes, reading words that
 * drop into a chest, and following a map from place to place. V5 and V7 each fill a part object
 * with questions, things to tap and pictures, and wrap it in a scene; V6 takes a ready scene from
 * TapAndSee and changes it. In V5 and V7 the lists belong together by position, so an entry has to
 * keep its place in all of them. The small methods at the end are the big pictures for the six
 * steps of V7.
 */
namespace Kestova.Camps;

// What does one need on the way to a treasure? It lies there, and is used at once.
public sealed partial class C3_L23
{
    public Node V5()
    {
        var part = new C3_L23_V5 { clipYes = Spoken("<by=fox>Yes! Follow me!"), clipNo = Spoken("Hmm, no. Think again."), wrongSign = WrongSign(200) };
        // This and the next three are the friends as they are before the answer. They stand
        // outside the table because two places need the very same node: the scene shows it, and
        // Instead in the right answer names it as the one to be replaced. A second, equal Friend
        // wouldn't be the one that is seen.
        var digs = Friend("fox", -260, Pose.Think, 1.1f, -390).FacingRight();
        var wait = AsOne(Friend("fox", -400, Pose.Shrug, .72f, -230).FacingRight(), Friend("pip", -620, Pose.Eyes, .66f, -230).FacingRight());
        var enter = AsOne(Friend("fox", -150, Pose.Mouth, 1, -390).FacingRight().Feels(Feeling.Scared), Friend("pip", 160, Pose.Think, .9f, -390));
        // Chest and Pip are one node, so a single Instead replaces both. In the answer the key
        // arrives at .6; at .9 the closed chest and the key leave while the open chest and a
        // cheering Pip appear, so these four times must stay equal.
        var locked = AsOne(Lies("chest", 200, -190, 460), Friend("pip", -190, Pose.Push, 1.05f, -390).AtIt().FacingRight().Feels(Feeling.Effort));
        // What doesn't help only trembles.
        static Node Wrong(Sprite thing, float x, float y, float size) => Playing("no", x, y, size, size, Lies(thing, x, y, size));
        // It is a wrong answer, but the boat's answer names it in an Instead as well, to clear it
        // out of the way. So it too needs a variable.
        var plane = Wrong("✈️", 600, -260, 300);
        (string[] Lines, Node Seen, Node Right, Node[] Wrong)[] scenes =
        [
            (["The map says: Go to the big stone.", "Where do we go?"],
                View(Place.Island, Mood.Day, 1.3f,
                    Friend("fox", -60, Pose.Hold, .95f, -400, Map),
                    Friend("pip", -330, Pose.Shrug, .85f, -390)),
                Playing("stone", 560, -60, 480, 460, Lies("🪨", 560, -60, 540), Lies("🪨", 560, -60, 540), Friend("🐁", 550, Pose.Cheer, 1.1f, 150).Floating().Comes(.1f)),
                [Wrong("🌴", -690, 20, 560), Wrong("🍄", 215, -270, 240)]),
            (["We want to dig a hole.", "What do we need?"],
                View(Place.Beach, 1.5f, 200, digs),
                Playing("spade", -690, -120, 320, 420, Lies("spade", -690, -110, 420),
                    new Instead { of = digs },
                    Lies(Hole, 120, -240, 560).Comes(.5f),
                    Friend("fox", -230, Pose.Dig, 1.15f, -390).FacingRight()),
                [Wrong("🔦", 440, -200, 330), Wrong("🗝️", 790, -210, 310)]),
            (["Here is a river, but there is no bridge.", "Let's take the boat!"],
                View(Place.River, 1.5f, 0, -40,
                    Stretched("scenery/sea", 0, -330, 1960, 420),
                    Oval(-720, -330, 1050, 480, "#7CCB52", "#57A83E"),
                    Oval(1000, -330, 640, 440, "#7CCB52", "#57A83E"),
                    Oval(330, -500, 1500, 400, "#7CCB52", "#57A83E"),
                    wait),
                Playing("boat", 270, -270, 360, 260, Near("rowing boat", 270, -290, 380),
                    new Instead { of = wait },
                    new Instead { of = plane },
                    AsOne(
                        Near("rowing boat", 0, 0, 620),
                        Friend("pip", -150, Pose.Cheer, .66f, -40),
                        Friend("fox", 130, Pose.Stand, .66f, -60),
                        Near("rowing boat front", 0, 0, 620)).At(240, -170).Moves(350, -170, .1f, 1.6f)),
                [Wrong("🚁", -90, -260, 330), plane]),
            (["It's dark in the cave.", "What do we need?"],
                View(Place.Cave, Mood.Night, 1.7f, 0, -20, enter),
                Playing("torch", -560, -220, 320, 300, Lies("🔦", -560, -220, 330),
                    new Instead { of = enter },
                    Oval(0, 100, 1100, 780, "#1A1836", "#0E0C22"),
                    Pic("soft light", 0, 90, 1200),
                    Friend("🦇", 0, Pose.Cheer, 1.5f, -250),
                    Lies("🔦", -560, -220, 330).Mirrored()),
                [Wrong("spade", 480, -150, 400), Wrong("🗝️", 780, -210, 310)]),
            (["The box is locked.", "What can open it?"],
                View(Place.Island, Mood.Night, 1.5f, -200,
                    locked),
                Playing("key", 620, -200, 300, 300, Lies("🗝️", 620, -200, 310),
                    new Instead { of = locked },
                    Friend("pip", 60, Pose.Cheer, .7f, 60).Floating().Appears(.9f),
                    Lies("chest", 60, -125, 640).Leaves(.9f),
                    Lies("🗝️", 620, -200, 310).Moves(180, -110, 0, .6f).Leaves(.9f),
                    Lies("open chest", 60, -115, 660).Appears(.9f),
                    Lies("✨", 400, 230, 230).Comes(1)),
                [Wrong(Map, -760, -200, 360), Wrong(Coin, -460, -230, 280)]),
            (["Hooray! We have the treasure.", "And now Fox is hungry! He wants a sandwich."],
                View(Place.Beach, Mood.Night, 1.5f,
                    Pic("soft light", 0, 0, 1500),
                    Lies("open chest", 190, -60, 560),
                    Lies(Coin, 90, 20, 180),
                    Lies(Coin, 290, 40, 180),
                    Friend("fox", -190, Pose.Beg, .95f, -400).Feels(Feeling.Hungry)),
                Playing("sandwich", -520, -190, 330, 310, Lies("🥪", -520, -190, 340),
                    Lies("🥪", -520, -190, 340).Moves(-190, -150, 0, .5f).Grows(.4f, .3f, .6f),
                    Lies("💛", -10, 230, 170).Comes(.8f)),
                [Wrong("🍎", 640, -190, 310), Wrong("🍌", -810, -200, 290)]),
        ];
        // The right thing gets number 0 in every scene below, so the answer is "0" throughout. The
        // two lines become one question with a space between them, while phrases keeps them apart.
        part.problems = [.. scenes.Select(s => Ask(string.Join(' ', s.Lines), "0"))];
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        // Right is 0, and the wrong ones count on from 1; the inner i is theirs and hides the
        // number of the scene. The things aren't shuffled, so only the x and y in the table keep
        // the right one from lying at the same spot each time. Another wrong thing needs nothing
        // more than an entry in its scene.
        part.itemsList = [.. scenes.Select((s, i) => Later(Group("scene", 0, 0, World.Width, World.Height,
            s.Seen,
            Group("answers", 0, 0, World.Width, World.Height, [s.Right.Calls(part.ClickBtn, 0), .. s.Wrong.Select((wrong, i) => wrong.Calls(part.ClickBtn, i + 1))]))))];
        // Later holds every scene back, so the first one has to be shown by hand.
        part.itemsList[0].Show();
        return On(Place.Island, Scene(part, [.. part.itemsList, part.wrongSign]));
    }

    // What is read falls into the chest, and there it is seen.
    public Node V6()
    {
        (string Name, Sprite Picture, string Question)[] read =
        [
            ("hole", PictureOf("hole"), "You dig, and it gets bigger."),
            ("coin", PictureOf("coin"), "Give it to the baker, and get a cake."),
            ("map", Map, "It's made of paper, and it knows the way."),
            ("stone", "🪨", "It's grey, and ten friends can't carry it."),
            ("island", "🏝️", "There's sea all around it."),
            ("treasure", PictureOf("treasure"), "Everybody is looking for it. It's so shiny!"),
        ];
        // Sandwich and fox come along as words without a question. As they aren't in read, they
        // get no picture in load either.
        var scene = TapAndSee([.. read.Select(r => new Word(r.Name, r.Picture, "", r.Question)), new("sandwich", "🥪"), new("fox", "🦊")], Then.FallsIn);
        var box = scene["box"];
        // The chest's picture is looked up below the box and must be there: the ! only quiets the
        // compiler, and a missing one would throw here.
        box.Below<Picture>()!.Sprite = "open chest";
        // Below the words, at the right.
        (box.Zoom, box.Position) = (1.3f, new(775, -270));
        // Robot holds it, so that one sees what it is, and throws it into the chest. Only the hole stays on the floor.
        var load = scene.Add(AsOne(read.Select(r => Later(r.Name, r.Name == "hole"
            ? Lies(r.Picture, -330, -290, 260).Grows(2.4f, .1f, 1.6f)
            : Lies(r.Picture, -690, -190, 300).Grows(.4f, 1.5f, .4f).Moves(box.Position.X, -130, 1.5f, .4f).Leaves(1.9f)))));
        // The pictures to throw carry the names of their words. Apart from the hole, each grows
        // smaller and flies from 1.5 for .4 and leaves at 1.9, just as it arrives. Its goal is
        // read from box.Position, so the box must have been moved before load is built.
        box["anim"].Add(new Loads { Load = load });
        // The light takes its x from the box as well, so it stays over the chest if that is moved.
        return scene
            .In(Mood.Night)
            .Lying(AsOne(
                Landscape(new(Place.Cave, Mood.Night), 1.3f, -100, 40),
                Pic("soft light", box.Position.X, -130, 1100)));
    }

    // Fox walks over the map, from place to place, and finds somebody at home everywhere.
    public Node V7()
    {
        (string Line, float X, float Y, Sprite Picture, Node Found)[] way =
        [
            ("Let's follow the map! Begin at the little house.", -90, 150, "🏠", Lies("scenery/small cloud", 34, 100, 70).Moves(70, 170, .1f, 1.5f).Grows(1.7f, .1f, 1.5f)),
            ("Walk to the big stone.", -560, 130, "🪨", Friend("🐁", -50, Pose.Cheer, .5f, 50).Floating().Comes(.3f)),
            ("Now go over the bridge.", -330, -130, "bridge", Friend("🐠", 70, Pose.Jump, .17f, -90).Floating().Comes(.3f)),
            ("Say hello to the sleepy crocodile. Shh!", 150, -130, "🐊", Lies("💤", 80, 90, 90).Comes(.2f)),
            ("Walk to the two trees.", 500, -110, "🌴", Lies("🥥", 40, 60, 50).Moves(70, -70, .2f, .4f)),
            ("X marks the spot! Dig here!", 340, 150, "❌", OldLunch(0, 105, 130).Comes(.5f)),
        ];
        // The questions carry no answer of their own here; line, place and view of a step share
        // one index in way.
        var part = new C3_L23_V7 { clipRight = Spoken("Yes, that's the way!"), problems = [.. way.Select(w => Ask(w.Line))] };
        var map = TreasureMap(0, 30, [.. way.Select(w => (w.X, w.Y, w.Picture))]).Sized(1.27f);
        // The X is one of the places in way and has its own picture, so the map's own cross would
        // be a second one.
        map["cross"].Hide();
        // One sees only how far Fox has come.
        map["way"].Hide();
        // Two points lead in from the edge, then comes one for each place, 75 below its middle:
        // the house at -90, 150 gives -90, 75.
        Vector2[] steps = [new(-480, -290), new(-150, -280), .. way.Select(w => new Vector2(w.X, w.Y - 75))];
        // The line shows what is already walked. At question 0 there is none; at question 1 it
        // takes steps[..3], the two points of the start and the house; at question 5 it ends at
        // the trees. It isn't touchable, so it takes no tap meant for a place.
        map.Add(WithEachQuestion(way.Select((_, asked) => asked == 0 ? AsOne() : new Node("walked") { With = { new Line { Points = [.. steps[..(asked + 2)]], Dashed = true, Thickness = 12, Color = "#B5743C", Touchable = false } } })), 0);
        // The question speaks of two trees, and the place has only one. The second is placed from
        // the middle of that place, not of the map.
        map["🌴"].Add(Lies("🌴", 85, -12, 145));
        part.itemsList = [.. way.Select((w, i) =>
        {
            // The place is found by the name of its picture, so no two steps may use the same one.
            var place = map[w.Picture.Name];
            place.Size = new(185, 185);
            place.Add(new Shape { Color = Color.Clear });
            // The inner Add runs first, so what is found there lies in the place before the mark
            // does, and ComesAlive gets that very node. Its coordinates count from the place: the
            // fish at 70, -90 is beside and below the bridge.
            place.Add(RightMark(185, 185).With(new ComesAlive { Does = place.Add(Later(AsOne(w.Found))) }));
            place.Add(WrongSign(110));
            return place.Calls(part.ClickItem, i);
        })];
        // Fox hangs in a group 112 to the left of him and 125 above, so moving the group carries
        // him along with that distance kept. As a child of the map he is scaled with it.
        part.walker = map.Add(Group("walker", -660, -230, 0, 0, Friend("fox", 112, Pose.Walk, .36f, -125).FacingRight()));
        // The order must be that of way, since only the position joins a view to its step.
        part.views = [.. new[] { AtTheHouse(), AtTheStone(), OnTheBridge(), AtTheCrocodile(), UnderTheTrees(), AtTheX() }.Select(Later)];
        return On(Place.Beach, Scene(part, [Landscape(new(Place.Beach, Mood.Evening), 1.2f, 0, 40), map, .. part.views]));
    }

    // There the map is real, and somebody is always a little faster than Fox.
    static Node AtTheHouse() => View(Place.Hills, 1.4f, 0, 40,
        Near("cottage", 330, -60, 1050),
        Friend("fox", -520, Pose.Wave, 1.3f, -420).FacingRight(),
        OldLunch(800, -270, 270).Bobs(0, 60, .3f));

    static Node AtTheStone() => View(Place.Island, 1.5f, 200,
        Lies("🪨", 330, -60, 1000),
        OldLunch(300, 370, 260),
        Friend("fox", -480, Pose.PointUp, 1.3f, -420).FacingRight().Feels(Feeling.Surprised));

    /// <summary>
    /// Both move from 0 for 2, Fox by 120 and the sandwich by 140, so it gains on him only a
    /// little.
    /// </summary>
    static Node OnTheBridge() => View(Place.River, 1.5f, 0, -60,
        Stretched("scenery/sea", 0, -330, 1960, 420),
        Pic("bridge", 60, -230, 1300),
        Friend("fox", -60, Pose.Walk, .8f, -10).FacingRight().Moves(60, -10, 0, 2),
        OldLunch(-460, 40, 230).Moves(-320, 75, 0, 2));

    static Node AtTheCrocodile() => View(Place.River, Mood.Evening, 1.4f, 200, 40,
        Friend("🐊", 300, Pose.Sleep, 1.8f, -400),
        Lies("💤", 640, 300, 230),
        Friend("fox", -560, Pose.Hush, 1.3f, -420).FacingRight());

    /// <summary>
    /// The coconut falls from .1 for .3, and the bounce sounds at .4, when it reaches Fox's head;
    /// at .5 it rolls off to the side. If the fall is changed, the sound has to move with it.
    /// </summary>
    static Node UnderTheTrees() => View(Place.Beach, Mood.Evening, 1.4f, -200, 40,
        Near("palm", -330, 60, 1000),
        Near("palm", 520, 60, 1000),
        Friend("fox", 90, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised),
        Lies("🥥", 90, 620, 190).Moves(90, 430, .1f, .3f).Moves(360, -330, .5f, .5f).Sounds("fx:bounce", .4f));

    static Node AtTheX() => View(Place.Island, Mood.Evening, 1.4f,
        Oval(330, -290, 1000, 300, "#F2CF90", "#DDB06A"),
        Lies("❌", 330, -130, 620),
        OldLunch(800, -230, 280).Comes(.6f),
        Friend("fox", -330, Pose.Dig, 1.25f, -400).FacingRight());
}
