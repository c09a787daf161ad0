/*
 * Builds the drawn scenes and the lines of a class argument, two talks and a song, and hands them
 * to shared builders that return one finished node for each. A scene starts from View, which sets
 * the place, the zoom and the light, and is filled with friends, pictures and shapes at given
 * coordinates. Coordinates grow to the right and upwards, and what is listed later lies in front
 * of what is listed earlier. Small helpers hold what a run of scenes has in common. No state is
 * kept between calls, and the public methods don't call one another.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The class argues, drinks tea, dresses a hamster and sings.
public sealed partial class C12_L14
{
    /// <summary>It runs along the floor, from the wall to us.</summary>
    static Node ChalkLine() => Cut("M -6 0 H 6 L 44 360 H -44 Z", 4, Color.White, "#F2F4FA").At(0, -190);

    /// <summary>
    /// Pieces may be given one by one or as one sequence, and the type lets a piece be null, so a
    /// scene can leave one out by a condition. V1 goes straight to View where a scene leaves the
    /// classroom, as for the street and the living room.
    /// </summary>
    static Node Class(float zoom, params IEnumerable<IPiece?> with) => View(Place.Classroom, zoom, Mood.Day, with);

    /// <summary>
    /// The animal takes four fifths of the card and shares its middle: a card of 400 holds a
    /// picture of 320, with a margin of 40 all round. The card is listed first, or it would hide
    /// the animal.
    /// </summary>
    static Node Poster(Sprite who, float x, float y, float size) => AsOne(Box(x, y, size, size, 20, "#FFFDF5", "#FFE9B8"), Pic(who, x, y, size * .8f).Floating());

    /// <summary>Hugo looks out of his box.</summary>
    static Node Boxed(float x, float y, float size, Sprite who) => AsOne(
        Pic("open-box", x, y, size).Floating(),
        Pic(who, x, y + size * .26f, size * .68f).Floating(),
        Pic("front of the open box", x, y, size).Floating());

    /// <summary>
    /// Story gets one inner list for each step, and a step holds one or more tuples of speaker,
    /// line and scene. Twelve steps give thirteen lines, because "Cats!" and "Dogs!" share a step.
    /// The speaker is a friend's name, with a second word for the manner where one is wanted, as in
    /// "rabbit happy". Moves names the place to reach, not a distance: the walkers repeat their
    /// starting y of -420 there, so that they stay level.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("owl", "We may have one class pet. Cats here, dogs there!",
            Class(1.1f, ChalkLine(), Poster("🐱", -620, 130, 400), Poster("🐶", 620, 130, 400), Friend("owl", 0, Pose.Explain, 1.4f)))],
        [("rabbit happy", "I think that cats are better than dogs. They're quiet.",
            Class(1.6f, Friend("rabbit", -360, Pose.Hush, 1.35f, -480), Friend("🐈", 380, Pose.Sleep, 1.7f, -380), Pic("💤", 330, 160, 260).Floating().Comes(.6f)))],
        [("fox", "I don't agree, because dogs can help people.",
            View(Place.Street, 1.3f, Mood.Day, Friend("fox", -620, Pose.Explain, 1.3f, -420), Friend("🐕", 180, Pose.Walk, 1.25f, -420).Moves(60, -420, .2f, 2), Friend("grandpa", 660, Pose.Walk, 1.3f, -400, "walking-stick").PutsOn("🕶️").Moves(540, -400, .2f, 2)))],
        [("mei friendly", "You're right about that.",
            Class(1.4f, ChalkLine(), Friend("rabbit", -660, Pose.Mouth, 1.25f, -420).Feels(Feeling.Surprised), Friend("mei", -220, Pose.Walk, 1.4f, -420).Moves(200, -420, .2f, 1.2f), Friend("fox", 660, Pose.Clap, 1.3f, -420)))],
        [("jun angry", "But a dog ate my homework!",
            Class(1.7f, Friend("jun", -380, Pose.Point, 1.6f, -520).FacingRight(), Friend("🐕", 400, Pose.Sit, 1.6f, -420), Pic("📄", 330, -60, 300).Turned(-14).Floating(), Pic("📄", 620, -300, 160).Turned(40)))],
        [("panda tired", "I've changed my mind four times. My feet hurt.",
            Class(1.3f, ChalkLine(), Friend("rabbit", -660, Pose.Beckon, 1.2f, -420), Friend("panda", 0, Pose.SitOnTheGround, 1.6f, -420).Feels(Feeling.Tired), Friend("fox", 660, Pose.Beckon, 1.2f, -420)))],
        [("bear angry", "I'm against cats. They sit on my newspaper!",
            View(Place.LivingRoom, 1.5f, Mood.Day, Friend("bear", -400, Pose.Refuse, 1.6f, -500).Feels(Feeling.Angry), Pic("📰", 370, -270, 640), Friend("🐈", 370, Pose.Sleep, 1.5f, -260)))],
        [("rabbit shouts", "Cats!", Class(2, Friend("rabbit", -60, Pose.Shout, 1.7f, -660).Feels(Feeling.Angry).FacingRight(), Friend("🐈", 600, Pose.Sit, 1.1f, -420).Feels(Feeling.Surprised))),
            ("fox shouts", "Dogs!", Class(2, Friend("fox", 60, Pose.Shout, 1.75f, -660).Feels(Feeling.Angry), Friend("🐕", -600, Pose.Sit, 1.2f, -420).Feels(Feeling.Surprised)))],
        [("mouse shy", "May I say something?",
            Class(1.2f, Clock(3, 0, 0, 330, 260), Friend("rabbit", -560, Pose.Shout, 1.35f, -420).FacingRight(), Friend("fox", 560, Pose.Shout, 1.4f, -420), Friend("mouse", 0, Pose.Hold, 1, -430, "📦")))],
        [("mouse happy", "This is Hugo. He needs a home.",
            Class(1.8f, Friend("mouse", -480, Pose.Point, 1.6f, -460).FacingRight(), Boxed(300, -100, 800, Hugo).Bobs(0, 24, .5f)))],
        [("mei surprised", "Ooooh!",
            Class(2.3f, Friend("rabbit", -700, Pose.Clap, 1.35f, -520), Friend("mei", -340, Pose.Kneel, 1.3f, -480).FacingRight(), Friend("bear", 720, Pose.Clap, 1.25f, -520), Friend("fox", 380, Pose.Kneel, 1.25f, -480), Pic(Hugo, 20, -210, 420)))],
        [("owl laughs", "Have you all changed your minds? Hamster, then!",
            Class(1.2f, Text("HUGO", 200, 60, 240, 800, color: Color.White, weight: 800), Friend("owl", -560, Pose.Point, 1.35f).FacingRight(), Pic(Full, 400, -110, 560)))]);

    /// <summary>
    /// Kitchen works out both light and side from the zoom. Above 1.65 it is evening. The whole
    /// part of ten times the zoom, modulo 3, picks left, middle or right, and the shift grows with
    /// the zoom. At 1.5 the remainder is 0, so the view goes to x -450 and y 50; at 2 it is 2, so x
    /// is 900 and y is 80. A new zoom may therefore change the side and the light of a scene as
    /// well as its size.
    /// </summary>
    public Node V2()
    {
        // The fox drinks from it in the first line, and it flies to the owl at the swap. One name
        // keeps it the same drink in both scenes.
        const string juice = "🧃";
        // Each time from another side.
        static Node Kitchen(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Kitchen, zoom > 1.65f ? Mood.Evening : Mood.Day), zoom, ((int)(zoom * 10) % 3 - 1) * 900 * (zoom - 1), 60 * zoom - 40, with);
        // The stain is one wide oval with three streaks, and it is put on the owl herself. It goes
        // where she goes, so a caller gives only her place, pose and size. The result is still the
        // owl's node, so Feels and Looks can follow. Nothing is in her hands unless a caller says
        // so.
        Node Stained(float x, Pose pose, float size, Sprite? holds = null) =>
            Friend("owl", x, pose, size, -480, holds).OnFace(AsOne(Oval(0, 0, 150, 90, "#B4712F"), Oval(50, -50, 34, 110, "#B4712F"), Oval(-10, -60, 30, 130, "#B4712F"), Oval(-56, -40, 28, 80, "#B4712F")), .72f, .2f);
        // The first scene has no speaker and opens the talk; seven spoken lines follow. In the
        // fox's first line seven drops leave one point and fan out towards the owl: drop 0 ends at
        // (-60, 330) and drop 6 at (450, -102), each starting .05 later than the one before. At
        // the swap, tea and juice have the same start and length, so they cross on the way, and
        // their different heights keep them apart.
        return TalkInPictures(
            Kitchen(1.3f, Together("fox", Pose.ShakeHands, "owl", 0, 1.5f, -440), new Confetti()),
            ("fox happy", "I think that juice is better than tea.",
                Kitchen(1.5f, Friend("fox", -420, Pose.Drink, 1.6f, -500, juice), Friend("owl", 480, Pose.Head, 1.4f, -460).Feels(Feeling.Surprised), AsOne(Enumerable.Range(0, 7).Select(i => Oval(-240, 130, 60, 60, "#FFA53D", "#E8791A").Moves(-60 + i * 85, 330 - i * i * 12, .2f + i * .05f, .5f))))),
            ("owl friendly", "I disagree. Tea is warm, and it never stains my feathers.",
                Kitchen(2, Friend("owl", 60, Pose.Drink, 1.9f, -660, "tea"), Oval(-210, 30, 50, 70, "#C98443", "#8F5320").Moves(-150, -210, .3f, 1.6f), Pic("💨", -330, 330, 300).Turned(90).Floating().Bobs(0, 50, .2f).Bobs(0, 50, .9f))),
            ("fox laughs", "You're right about … oh. Look down!",
                Kitchen(1.4f, Friend("fox", -460, Pose.Laugh, 1.5f, -480), Stained(420, Pose.Stand, 1.7f).Feels(Feeling.Surprised).Looks(0, -10))),
            ("owl shy", "Well, perhaps I've changed my mind.",
                Kitchen(1.8f, Stained(-60, Pose.Think, 1.9f), Pic("tea", 560, -190, 330))),
            ("fox surprised", "Wait! With honey I prefer tea!",
                Kitchen(1.6f, Friend("fox", -300, Pose.Drink, 1.7f, -520, "tea"), Pic("🍯", 400, -170, 480))),
            ("owl happy", "Have you changed your mind, too? Let's swap!",
                Kitchen(1.2f, Friend("fox", -460, Pose.Beckon, 1.4f, -440).FacingRight(), Friend("owl", 460, Pose.Beckon, 1.4f, -440), Pic("tea", 240, 90, 300).Floating().Moves(-200, 60, .3f, 1.2f), Pic(juice, -240, 240, 280).Floating().Moves(200, 280, .3f, 1.2f).Turns(-360, .3f, 1.2f))),
            ("fox happy", "That's fair!",
                Kitchen(1.7f, Friend("fox", -360, Pose.Cheer, 1.5f, -500), Friend("owl", 380, Pose.Cheer, 1.5f, -500))));
    }

    /// <summary>
    /// Hugo wears no hat, then one, then two, and then both are gone. The scenes tell this by
    /// themselves, so their order must stay that of the lines.
    /// </summary>
    public Node V6()
    {
        // Place and light stay the same through the talk. The zoom does the work of a camera, from
        // 1.2 for three figures to 2.2 for one face.
        static Node Snow(float zoom, params IEnumerable<IPiece?> with) => View(Place.Snow, zoom, Mood.Day, with);
        // The picture called Full opens the talk and comes back in the last two lines, when the
        // hats are missing. In "He needs two!" the second hat comes a little later than the first
        // and sits higher, at y 230 over y 50, so that the pile is seen to grow.
        return TalkInPictures(
            Snow(1.2f, Friend("pip", -560, Pose.Wave, 1.2f), Pic(Full, 0, -130, 520), Friend("jun", 560, Pose.Wave, 1.2f)),
            ("pip happy", "I think that Hugo needs a hat in winter.",
                Snow(1.4f, Friend("pip", -420, Pose.Hold, 1.5f, -460, "👒").FacingRight(), Pic(Hugo, 360, -130, 560))),
            ("jun friendly", "I don't agree, because he has fur.",
                Snow(1.8f, Pic(Hugo, -330, -110, 680), Friend("jun", 420, Pose.Kneel, 1.7f, -500))),
            ("pip", "You're right about that. But he looks so clever in it!",
                Snow(1.3f, Friend("pip", -460, Pose.Clap, 1.45f, -440), Pic(Hugo, 330, -130, 560), Pic("👒", 330, 130, 380).Floating())),
            ("jun laughs", "May I change my mind? He needs two!",
                Snow(1.6f, Pic(Hugo, -300, -190, 520), Pic("👒", -300, 50, 350).Floating(), Pic("🎩", -300, 230, 280).Floating().Comes(.4f), Friend("jun", 420, Pose.Laugh, 1.6f, -500))),
            ("jun surprised", "\"Mmpf\"? Where are your hats, Hugo?",
                Snow(2.2f, Pic(Full, 0, -60, 980))),
            ("pip content", "I think that he prefers them inside. Let's not argue.",
                Snow(1.5f, Friend("pip", -560, Pose.Shrug, 1.35f, -460), Pic(Full, 0, -150, 560), Friend("jun", 560, Pose.Laugh, 1.35f, -460))));
    }

    /// <summary>
    /// Eight lines are sung, and their scenes go in pairs: cats and dogs, quarrel and tea, fur and
    /// purr, quarrel and hug.
    /// </summary>
    public Node V7()
    {
        // The song stays on one stage in one light, so the change from line to line comes from the
        // zoom and from who is there.
        static Node Stage(float zoom, params IEnumerable<IPiece?> with) => View(Place.Theatre, zoom, Mood.Day, with);
        // The singer is named once, in front, so a line brings only its words and its scene. In
        // the fur and purr lines the two sides change places: the rabbit kneels beside the dog,
        // and the fox listens to the cat. Changing one of these scenes without the other would
        // lose that.
        return Song("mei",
            ("I think that cats are better by far!", Stage(1.3f, Friend("rabbit", -620, Pose.Sing, 1.25f, -400), Friend("🐈", -140, Pose.Cheer, 1.2f, -430), Friend("mei", 300, Pose.Sing, 1.25f, -400), Friend("panda", 700, Pose.Sing, 1.15f, -400))),
            ("I think that dogs are, yes, they are!", Stage(1.5f, Friend("bear", -660, Pose.Sing, 1.25f, -420), Friend("jun", -240, Pose.Sing, 1.25f, -420), Friend("🐕", 220, Pose.Cheer, 1.35f, -430), Friend("fox", 650, Pose.Sing, 1.15f, -420))),
            ("We don't agree, we don't agree,", Stage(1.8f, Friend("rabbit", -330, Pose.Refuse, 1.55f, -560), Friend("fox", 330, Pose.Refuse, 1.6f, -560))),
            ("But come and have a cup of tea!", Stage(1.2f, Friend("rabbit", -420, Pose.Hold, 1.35f, -420, "tea").FacingRight(), Friend("fox", 420, Pose.Drink, 1.4f, -420, "tea"), Pic("kettle", 0, -230, 380))),
            ("You are right about the fur!", Stage(1.9f, Friend("🐕", 260, Pose.Sit, 1.9f, -480), Friend("rabbit", -300, Pose.Kneel, 1.5f, -480).FacingRight(), Pic("💗", 20, 330, 190).Floating().Bobs(0, 40, .3f))),
            ("You are right about the purr!", Stage(1.5f, Friend("fox", -340, Pose.Listen, 1.6f, -500).FacingRight(), Friend("🐈", 330, Pose.Sleep, 1.6f, -330), Pic("💗", 330, 260, 190).Floating().Bobs(0, 40, .3f))),
            ("We disagree, we disagree,", Stage(1.1f, Friend("🐈", -520, Pose.Jump, 1.35f, -400), Friend("rabbit", -150, Pose.Dance, 1.1f, -420), Friend("fox", 190, Pose.Dance, 1.15f, -420), Friend("🐕", 560, Pose.Jump, 1.4f, -400))),
            ("But you're still the friend for me!", Stage(1.4f, Together("rabbit", Pose.Hug, "fox", -260, 1.5f, -440), Pic(Hugo, 460, -130, 560).Comes(.3f), Pic("❤️", 60, 360, 190).Floating().Comes(.6f))));
    }
}
