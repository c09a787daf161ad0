/*
 * Builds the closing quiz about the machines: ten questions, asked after some words from Owl, and
 * then her piano in the forest with friends dancing. V9 makes the questions as a segment, hides
 * it, and puts it into one scene with a C11_L18_V9 quiz and the piano picture. That quiz speaks
 * the opening words first and only then starts. The other methods draw what the pictures need,
 * with the machines taken from the other half of this class.
 */
namespace Kestova.Camps;

// The piano goes up a ramp, along a rope and through a roof.
public sealed partial class C11_L18
{
    /// <summary>High in a tree, with a door that is too narrow. Its roof comes off like a lid.</summary>
    static Node TreeHouse(float x, float size = 1, float roof = 0, float turned = 0) => Group("tree house", x, 0, 0, 0,
        Near("oak", 0, 40, 1250),
        Flat("floor", 0, -10, 760, 44, "#A9704A", 16),
        Front(),
        Group("roof", roof * .4f, 370 + roof, 0, 0, Cut("M 0 -110 L 340 90 L -340 90 Z", 20, "#F2605B", "#C9383A")).Turned(-turned)).Sized(size);

    /// <summary>
    /// It is drawn in the tree house's own measure and stands on its floor: wall and door both
    /// begin at 5, a little under the top of the floor at 12. The wall ends at 295 and the eaves of
    /// a closed roof are at 280, so they overlap by 15 and no gap shows. A change in height has to
    /// go along with the roof's 370.
    /// </summary>
    static Node Front() => AsOne(
        Box(0, 150, 520, 290, 14, "#F0C793", "#D9A469"),
        Flat("door", -120, 120, 150, 230, "#8A5A3C", 18),
        Oval(-70, 120, 22, 22, "#FFD84A"),
        Flat("window", 120, 170, 150, 120, "#CDEBFF", 18));

    /// <summary>Owl beside her piano, with a wing on the keys.</summary>
    static Node AtThePiano(float x, float size, float y) => AsOne(
        Pic(Piano, x + 130 * size, y + 185 * size, 400 * size),
        Friend("owl", x - 180 * size, Pose.Point, size, y).FacingRight().Feels(Feeling.Content),
        Pic("🎵", x - 20 * size, y + 470 * size, 130 * size).Bobs(0, 50, .2f));

    // What was built is needed once more.
    public Node V9()
    {
        // Used for both the written and the spoken words, so they can't drift apart. The number in
        // it has to fit the count of question pages below.
        const string before = "Ten questions, and my house is ready. Listen carefully!";
        // Ten pages; pulley and push are each the answer twice, with another picture. Or adds
        // wrong choices to those in the view. For the piano the wheel's right rim is 60 + 110 =
        // 170, and rope and piano hang there. Its post at 350 stands on the tree house floor,
        // which at .8 of its size reaches from 316 to 924, near height 0. If the tree house moves,
        // the post has to move with it.
        var segment = AskOnPages(new C11_L19_V9 { isRepeat = true }, Place.Park,
            [(("owl", "Here are all our machines. They've worked hard."), View(Place.Park, 1.2f, 0, 40,
                Gears(-370, -215, 290, 1), Friend("owl", -760, Pose.Point, 1.05f, -420).FacingRight(),
                Seesaw(-12, at => Friend("bear", -190, Pose.Cheer, 1, at(-190)), at => Friend("mouse", 470, Pose.Cheer, .8f, at(470))).At(330, -60).Sized(.8f)))],
            new QuestionPage("It goes up, but it hasn't got any steps.", "ramp",
                View(Place.Station, Mood.Day, 1.2f, Stone(640, -260, 560, 330),
                    Spot("ladder", "🪜", 330, -100, 420, it => it.Wobbles(10, .1f)),
                    Spot("ramp", -170, -200, 620, 430, Board(-130, -270, 560, 18),
                        Board(60, -230, 840, 18), Friend("snail", -420, Pose.Cheer, .95f, -380).Moves(600, -95, .2f, 1.5f)))).Or("handle", "load"),
            new QuestionPage("Its teeth turn other teeth.", "gear",
                View(Place.Laboratory, Mood.Day, 1.5f,
                    Spot("gear", -60, 30, 700, 620, Gears(-60, 30, 520, 0), Gears(-60, 30, 520, 1), Friend("mouse", -230, Pose.Run, .6f, 260)),
                    Spot("crocodile", 650, -150, 480, 460, Friend("🐊", 650, Pose.Stand, 1.1f, -380)))).Or("handle", "pulley"),
            new QuestionPage("Mouse lifted Bear with a long board. What was it?", "lever",
                View(Place.Playground, Mood.Day, 1.1f,
                    Spot("ball", "⚽", 760, -260, 280),
                    Spot("lever", -20, -130, 520, 480, Pic("lever", -20, -120, 560),
                        Seesaw(-12, at => Friend("bear", -190, Pose.Cheer, 1, at(-190)), at => Friend("mouse", 470, Pose.Cheer, .8f, at(470))).At(-20, 0).Sized(.85f)))).Or("gear", "pulley"),
            new QuestionPage("The piano flew up to me. What was above it?", "pulley",
                View(Place.Forest, Mood.Day, 1.2f, Friend("owl", -640, Pose.Think, 1.1f, -400),
                    Spot("balloon", "🎈", 560, 0, 380),
                    Spot("pulley", 60, -120, 480, 480, Pic("pulley", 60, -120, 520),
                        TreeHouse(620, .8f), Wheel(60, 300, 220, 350, 0), Rope(170, 300, -100), Pic(Piano, 170, -200, 360).Floating().Moves(170, 20, .1f, 1.2f)))).Or("lever", "gear"),
            new("You hold the bucket by it.", "handle",
                View(Place.Garden, Mood.Day, 1.8f,
                    Pic("🪣", 100, -40, 800),
                    Spot("handle", -170, -130, 280, 460, AsOne(), Friend("mouse", -480, Pose.Point, 1.4f, -420).FacingRight().Feels(Feeling.Proud)),
                    Spot("side", 250, -40, 330, 420, AsOne()), Spot("top", 130, 250, 560, 150, AsOne()), Spot("bottom", 150, -330, 440, 130, AsOne()))),
            new("It's on the lorry, and it's very heavy.", "load",
                View(Place.Street, Mood.Day, 1.3f,
                    Flat("lorry", -60, -230, 900, 110, "#FFB02E", 20), Pic("🛞", -330, -320, 180), Pic("🛞", 560, -330, 180),
                    Spot("wheel", "🛞", 150, -320, 180), Spot("balloon", "🎈", 290, 130, 260),
                    Spot("load", -130, 20, 700, 420, AsOne(Pic(Piano, -330, -75, 380), Friend("🐘", 60, Pose.Sit, .8f, -180)), Pic(Piano, -330, -75, 380).Wobbles(8, .1f), Friend("🐘", 60, Pose.Cheer, .8f, -180)),
                    Spot("driver", 560, -100, 380, 520, AsOne(Box(560, -130, 360, 400, 40, "#F2605B", "#C9383A"), Box(600, -40, 240, 180, 24, "#CDEBFF"), Friend("dad", 600, Pose.Stand, .5f, -170).InAHole()))).Stays()),
            new QuestionPage("If you do it here, the box moves there.", "push",
                View(Place.Shop, Mood.Day, 1.4f,
                    Spot("sleep", -300, -230, 480, 360, AsOne(Friend("🐈", -300, Pose.Sleep, 1.2f, -380), Pic("💤", -200, 0, 150))),
                    Spot("push", 430, -80, 860, 600, AsOne(Friend("mei", 200, Pose.Push, 1.15f, -400).AtIt().FacingRight(), Pic("📦", 580, -200, 400)),
                        Friend("mei", 200, Pose.Push, 1.15f, -400).AtIt().FacingRight().Moves(330, -400, .1f, 1), Pic("📦", 580, -200, 400).Moves(720, -200, .1f, 1)))).Or(Spot("sing", 0, AsOne(Friend("fox", -90, Pose.Sing, 1, -400), Pic("📦", 200, -290, 220))), Spot("read", 0, AsOne(Friend("mouse", -90, Pose.Read, 1, -400), Pic("📦", 200, -290, 220)))),
            new QuestionPage("A car has four, and a cart has two.", "wheel",
                View(Place.Hills, Mood.Evening, 1.2f,
                    Spot("wheel", -200, -230, 330, 330, Pic("🛞", -200, -230, 330), Pic("scenery/car", -200, -180, 760).Floating().Moves(260, -180, .3f, 1.4f), Pic("💨", -640, -230, 230).Comes(.4f)),
                    Other("steering wheel", "scenery/steering wheel", 700, -230, 330))).Or("gear", "pulley"),
            new("Pull down, and it goes up! What turns at the top?", "pulley",
                View(Place.Farm, Mood.Day, 1.5f,
                    Flat("mast", -60, -60, 40, 800, "#A9704A", 16),
                    Spot("pulley", -20, 320, 420, 300, AsOne(Wheel(0, 290, 190, -60), Rope(95, 290, -130), Pic("🎃", 95, -270, 280)), Wheel(0, 290, 190, -60), Rope(95, 290, -130),
                        Pic("🎃", 95, -270, 280).Moves(95, -10, .1f, 1.3f), Hauls("fox", -470, 1.1f, -95, 290)),
                    Flat("mast", 400, -250, 40, 420, "#A9704A", 16), Flat("mast", 760, -250, 40, 420, "#A9704A", 16),
                    Spot("gear", "⚙️", 400, 90, 290), Spot("wheel", "🛞", 760, 90, 290), Spot("kite", "🪁", -800, 190, 270)).Stays()),
            new QuestionPage("Bear did it all morning, and the piano didn't move.", "push",
                View(Place.Forest, Mood.Day, 1.6f,
                    AtIt("sleep", -690, Friend("bear", -690, Pose.Sleep, .62f, -205)), AtIt("dance", -230, Friend("bear", -230, Pose.Dance, .62f, -205)), AtIt("sing", 690, Friend("bear", 690, Pose.Sing, .62f, -205)),
                    Spot("push", 230, -130, 440, 560, AsOne(Pic(Piano, 130, -300, 300), Friend("bear", 330, Pose.Push, .62f, -400).AtIt()), Pic(Piano, 130, -300, 300),
                        Friend("bear", 360, Pose.SitOnTheGround, .7f, -400).Feels(Feeling.Tired), Pic("💦", 360, 60, 170).Comes(.2f)))));
        // The three wrong choices, with the bear up on the piano at -205. The right one is written
        // out above, since there he stands on the ground at -400 and afterwards sits tired beside
        // a piano that is still in its place. Friend(…).AtIt() is a method of the node and has
        // nothing to do with this one.
        static Node AtIt(string name, float x, Node bear) => Spot(name, x, -130, 440, 560, AsOne(Pic(Piano, x, -300, 300), bear));
        // Kept in a variable because the same node goes into Follows and into the scene below. The
        // piano is 540 wide round -84, so the mouse at 460 has room to dance.
        var piano = View(Place.Forest, Mood.Day, 1.4f, AtThePiano(-260, 1.35f, -420), Friend("mouse", 460, Pose.Dance, 1.2f, -420));
        // The before in these braces is a member of Follows and not the text above. It has to be
        // the very picture that goes into the scene, so piano must be made first.
        segment.Add(new Follows { before = piano });
        // The questions are out of sight while Owl speaks: in C11_L18_V9.Init, StartQuiz comes
        // only after Narrate has finished.
        segment.Hide();
        // Text and clip come from one constant and belong together. Init uses them only when
        // partType is quiz; otherwise it goes straight to the questions and Owl's words are not
        // heard.
        var quiz = new C11_L18_V9 { _descText = before, _descAudio = Spoken(before, "owl") };
        // The scene is put together before the segment's Index is set, because a place among
        // children means something only once the segment has a parent.
        var scene = Closing(On(Place.Park, Scene(quiz, segment, piano)), Grows.House);
        // The quiz begins with its first child.
        segment.Index = 0;
        // The bear's question at the end is answered by Owl in the farewell, so the two lines have
        // to be changed together. The picture is the piano scene again, moved from -260 to -420 to
        // make room for the bear, who wasn't in it before.
        return scene
            .Ends("bear", "May I let go now?")
            .Farewell(([("owl happy", "Yes, Bear. Now dance!")],
                View(Place.Forest, Mood.Day, 1.4f, AtThePiano(-420, 1.35f, -420), Friend("bear", 230, Pose.Dance, 1.35f, -420), Friend("mouse", 620, Pose.Dance, 1, -420))));
    }
}
