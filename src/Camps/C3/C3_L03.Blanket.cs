/*
 * Builds a search game at night in which the answers bring a row of patches, and a closing page
 * where those patches have become a blanket. Both draw from the same table through Patch: V8 hangs
 * the ten in one row, each tied to an answer, and AllAreWarm sews them together in two rows of
 * five. V8 hands that page to WithCounter together with its part.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Grandma sews a blanket, patch by patch, until it's large enough for everybody.
public sealed partial class C3_L03
{
    /// <summary>
    /// Ten patches for ten questions: patch i is tied to answer i + 1, so an eleventh would wait
    /// for an answer that V8 has no question for. It would also start a third row in the blanket.
    /// </summary>
    static readonly (Color Cloth, Sprite Picture)[] patches =
    [
        ("#FF9FB4", "🌷"), ("#8FD0FF", "🍼"), ("#FFD76A", "🧶"), ("#A8E08A", "🎾"), ("#CDB0FF", "🥚"),
        ("#FFB98A", "🌼"), ("#9BE3D3", "🦴"), ("#FFC4E1", "🪺"), ("#B5C7FF", "⭐"), ("#FFE59A", "❤️"),
    ];

    /// <summary>
    /// The group has no size and sits at 0, 0, so x and y count from the parent's middle. The
    /// picture fills 68 percent of the shorter side: about 71 on a hanging patch of 104 by 124,
    /// about 107 on a sewn one of 288 by 158.
    /// </summary>
    static Node Patch(int i, float x, float y, float width, float height) => Group($"patch {i}", 0, 0, 0, 0,
        Box(x, y, width, height, 16, patches[i].Cloth, patches[i].Cloth.Darker(.1f)).Edged(6, Color.White),
        Pic(patches[i].Picture, x, y, MathF.Min(width, height) * .68f).Floating());

    public Node V8()
    {
        // She starts 300 to the right of her place and needs half a second to reach it: the sheep
        // goes from -30 to -330.
        static Node Mum(Sprite picture, float x, float y, float size) => Pic(picture, x + 300, y, size).Floating().Moves(x, y, 0, .5f);
        // Waits until .7, when Mum has arrived at .5.
        static Node Heart(float x, float y) => Pic("💛", x, y, 120).Floating().Comes(.7f);
        // Builds a new bucket on each call, because the chick's spot needs one for the waiting
        // picture and another that wobbles once it is found.
        static Node Bucket() => Pic("🪣", -110, -275, 220).Floating();
        var part = new C3_L03_V8();
        // Ten questions search eight spots, since calf and puppy are asked for twice; each answer
        // must be the name of a Playing. The cord runs from x -630 to 510 and sags from 430 at its
        // ends to 394 in the middle. The patches hang along it from -536 to 418, their tops at
        // 398. Chick, puppy and egg give a still picture first and then the same things moving, so
        // change both together.
        return WithCounter(part.LooksFor(Place.Farm,
            [
                Landscape(new(Place.Farm, Mood.Night), 1.25f, -100, 60),
                Pic("soft light", -60, -120, 1700).Floating(),
                Near("oak", 800, 170, 1050).Lit("#A6B0E6"),
                Cord("#F6E7C8", 9, Enumerable.Range(-6, 13).Select(i => new Vector2(i * 95 - 60, 394 + i * i))),
                .. patches.Select((_, i) => Patch(i, -536 + i * 106, 336, 104, 124).With(answer: i + 1)),
                Pic("hay", -370, -50, 430).Floating(),
                Pic("hay", 455, -92, 360).Floating(),
                Pic("wooden-cart", 20, -60, 330),
                Friend("grandma", -790, Pose.Hold, .95f, -400, "🧶"),
            ],
            [
                // She carries it on her back.
                Playing("lamb", lamb, -370, 20, 250,
                    baby => baby.Moves(-330, 170, .5f, .4f).Floating(),
                    Mum("sheep stands", -330, 10, 380), Heart(-180, 210)).Nearer(),
                Playing("calf", calf, 20, 80, 250,
                    baby => baby.Bobs(0, 40, .5f).Bobs(0, 40, 1.1f).Floating(),
                    Mum("cow stands", 240, 90, 440), Heart(70, 250)).Nearer(),
                Playing("hen", "hen in a dress", 450, 40, 320,
                    hen => hen.Wobbles(8, 0).Wobbles(8, .7f),
                    Pic("🐥", 330, -70, 130).Comes(.3f), Pic("🐥", 450, -110, 130).Comes(.5f), Pic("🐥", 570, -70, 130).Comes(.7f)).Nearer(),
                Playing("nest", PictureOf("nest"), 780, 170, 270,
                    nest => nest.Floating(),
                    Pic("🐤", 730, 250, 120).Floating().Comes(.1f), Pic("🐤", 820, 250, 120).Floating().Comes(.3f)).Nearer(),
                // The mouse is larger.
                Playing("kitten", kitten, -430, -265, 240,
                    baby => baby.Moves(-520, -150, .5f, .2f).Moves(-520, -265, .7f, .2f),
                    Friend("🐁", -260, Pose.Cheer, 1.1f, -370).Comes(.4f)).Nearer(),
                // There is room for three.
                Playing("chick", -110, -230, 240, 290, AsOne(Pic("🐥", -110, -148, 190).Floating(), Bucket()),
                    Pic("🐥", -110, -148, 190).Floating().Bobs(0, 60, .2f).Bobs(0, 60, .9f), Bucket().Wobbles(8, .2f).Wobbles(8, .9f),
                    Pic("🐥", -240, -270, 150).Comes(.4f), Pic("🐥", 40, -270, 150).Comes(.7f)).Nearer(),
                // It's much too small for her.
                Playing("puppy", 230, -225, 330, 300, AsOne(Pic("🏠", 250, -150, 370).Floating(), Pic(puppy, 190, -270, 230)),
                    Pic("dog laughs", 270, -150, 430), Pic("🏠", 250, -150, 370).Floating().Moves(265, 100, .2f, .4f).Wobbles(6, .8f),
                    Pic(puppy, 120, -270, 230).Bobs(0, 50, .7f).Bobs(0, 50, 1.3f)).Nearer(),
                Playing("egg", 590, -260, 200, 230,
                    Pic("🥚", 590, -260, 220),
                    Pic("🥚", 590, -260, 220).Wobbles(14, 0).Leaves(.7f), Pic("🐣", 590, -245, 270).Appears(.7f)).Nearer(),
            ],
            ("My mum says baa. Who am I?", "lamb"),
            ("My mum gives you milk. Who am I?", "calf"),
            ("I want to catch a mouse one day. Who am I?", "kitten"),
            ("I'm little, and I run after balls. Woof!", "puppy"),
            ("I'm yellow, and I was in an egg. Who am I?", "chick"),
            ("It's a little bed in a tree. What is it?", "nest"),
            ("My mum is a big dog. Who am I?", "puppy"),
            ("I'm the cow's baby. Who am I?", "calf"),
            ("I have a red dress and a little chick. Who am I?", "hen"),
            ("It's brown and round. Somebody is knocking inside!", "egg")), part, AllAreWarm())
            .Ends("grandma", "Good night, little ones! Your mums are here.");
    }

    static Node AllAreWarm()
    {
        // Used twice: large for the mothers, then at .6 for the little ones, 80 further right and
        // lower down. So each baby is its mother's picture made smaller.
        string[] families = ["🐄", "🐑", "🐕", "🐈"];
        // The patches come after the sleepers in the list, so that the blanket covers them. Column
        // is i % 5 and row is i / 5: patch 7 lies at x 190, y -470. Steps of 290 and 160 leave a
        // seam of 2.
        return View(new(Place.Farm, Mood.Night), 1.4f, -200, 60,
        [
            new Confetti(),
            Pic("soft light", 130, -60, 1700).Floating(),
            Pic("hen in a dress", 800, 60, 430).Floating(),
            .. families.Select((mum, i) => Friend(mum, 1, Pose.Sleep, 1.05f).At(-330 + i * 300, -90).Floating()),
            .. families.Select((mum, i) => Friend(mum, 1, Pose.Sleep, .6f).At(-250 + i * 300, -215).Floating()),
            Chick(830, Pose.Sleep, .6f, -215).Floating(),
            .. patches.Select((_, i) => Patch(i, -390 + i % 5 * 290, -310 - i / 5 * 160, 288, 158)),
            Friend("grandma", -780, Pose.Hush, .95f, -420),
            Pic("💤", 120, 290, 200).Floating().Comes(.8f),
        ]);
    }
}
