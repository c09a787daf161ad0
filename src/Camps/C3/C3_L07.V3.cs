/*
 * Builds a talking picture story in which Lion looks for Parrot, who is close to him in each view.
 * V3 makes an opening view without words and then seven turns, each a tuple of the speaker with an
 * optional mood, the words, and the view that goes with them. The local functions settle which
 * picture is used, while places and sizes are written by hand in each view. The Speaks calls at
 * the end give both speakers a voice, by the same emoji that opens their speaker texts.
 */
namespace Kestova.Camps;

public sealed partial class C3_L07
{
    // Everybody sees her but Lion.
    public Node V3()
    {
        static Node Lion(float x, Pose pose, float size, float y = Ground) => Friend("🐾🦁", x, pose, size, y);
        static Node Owl(float x, Pose pose, float size, float y) => Friend("🦉", x, pose, size, y);
        // Her place isn't worked out from Lion's, so whoever moves or resizes him must move her by
        // hand as well.
        static Node Parrot(string does, float x, float y, float size) => Pic($"parrot {does}", x, y, size);
        // These are constants because a static local function can't capture variables. OnTheBank
        // reads bank from here, but its own size parameter hides this size.
        const float bank = -10, size = 500;
        // Mirrors an animal at the bank line. With size 500 and up 0 the centres are 205 and -225,
        // both 215 away from -10. The parrot, with size 215 and up 340, gets about 422 and -442,
        // so her reflection stays as far from the line as she does.
        static Node OnTheBank(string who, float x, float up, float size) => AsOne(
            Pic($"in the water/{who}", x, bank - .43f * size - up, size),
            Pic(who, x, bank + .43f * size + up, size));

        return TalkInPictures(
            View(Place.Jungle, Mood.Night, 1.4f, 0, 60,
                Lion(0, Pose.Sleep, 1.7f, -285),
                Parrot("sleeps", -230, 330, 400),
                Pic("💤", 40, 440, 150),
                Pic("tufts", -160, -370, 1700).Lit("#7C86D8")),
            ("🐾🦁 sad", "Can you see my friend Parrot?", View(Place.Jungle, 1.4f, 200, 40,
                Lion(-330, Pose.Sit, 1.25f, -400),
                Parrot("sleeps", -300, 365, 340),
                Pic("💤", -110, 450, 120),
                Pic("tufts", -330, -400, 900),
                Near("bough", 620, -80, 900),
                Owl(560, Pose.Sleep, 1, -30))),
            ("🦉 tired", "No, I can't. Is she in the tree?", View(Place.Jungle, 1.8f, -300, -200,
                Near("bough", 330, -330, 1500),
                Owl(300, Pose.Stand, 1.9f, -330),
                Lion(-560, Pose.Sit, .85f, -400),
                Parrot("sleeps", -540, 130, 250))),
            ("🐾🦁 worried", "No! Is she in the river?", View(Place.Jungle, 1.2f, 0, 40,
                Pic("🌴", 90, 60, 900).Wobbles(5, .2f).Wobbles(5, 1),
                Lion(-330, Pose.Jump, .95f),
                Parrot("sleeps", -210, 350, 270),
                Pic("🥥", 130, 240, 130).Moves(-20, -300, .6f, .5f),
                Owl(600, Pose.Fly, 1, -30))),
            ("🦉 laughs", "No! Parrots can't swim.", View(Place.River, 1.5f, 0, 260,
                Water(-290, 540),
                OnTheBank("lion gasps", 560, 0, size),
                OnTheBank("parrot sleeps", 560, .68f * size, 215),
                Near("reeds", -800, -10, 460),
                Owl(-250, Pose.Laugh, 1.3f, bank))),
            ("🐾🦁", "Where is she? I can't find her.", View(Place.Jungle, Mood.Evening, 1.7f, 300, -60,
                Oval(-20, -400, 1500, 210, "#58BFFF", "#3FA6EE"),
                Lion(0, Pose.Lie, 1.45f, -420),
                Parrot("gasps", -142, 275, 330),
                Pic("☂️", -50, 410, 270),
                Pic("💦", -420, 130, 230).Mirrored().Comes(.3f),
                Pic("💦", 130, 130, 230).Comes(.6f))),
            ("🦉 happy", "Look up, Lion! What is that on your head?", View(Place.Jungle, Mood.Evening, 1.3f, -260, 40,
                Near("bough", -560, 30, 1000),
                Owl(-480, Pose.Wave, 1, 60),
                Lion(360, Pose.Sit, 1.05f, -400).Feels(Feeling.Surprised),
                Parrot("waves", 360, 290, 340))),
            ("🐾🦁", "Oh! Hello, Parrot!", View(Place.Jungle, Mood.Evening, 2, 0, 0,
                Lion(80, Pose.Sit, 2.1f, -850),
                Parrot("laughs", -97, 215, 260),
                Pic("💛", 640, 260, 200).Comes(.5f),
                Pic("💛", -640, 130, 160).Comes(.8f))))
            .Speaks("🐾🦁", with: "dad").Speaks("🦉", with: "owl");
    }
}
