/*
 * Puts six food riddles on a theatre stage, then shows six farm scenes with a sentence each, in
 * the same order of words. V6 builds each question from OnStage with three lights and three Stars,
 * and each picture after it from OnStage with one light. OnStage lists the lights first, then the
 * pieces it is given, then the audience, which is therefore in front. A Star gets its picture from
 * Lively, which chooses where the face goes for that word and leaves the drawing to WithFace.
 * Boards is the height that ties fox, stars and lights together.
 */
namespace Kestova.Camps;

// Fox washes, peels and bites what grows on the farm. In the evening it's on the stage.
public sealed partial class C2_L14
{
    public Node V6()
    {
        // Fox is set 90 below Boards, at -420, so a change to Boards takes him along with the
        // lights.
        static Node Fox(Pose pose, float x = -560, float size = 1.3f) => Friend("fox", x, pose, size, Boards - 90).FacingRight();
        // The place to choose is 440 wide, so stars 500 apart leave 60 between them. Their x of
        // -500, 0 and 500 are also where SideBySide(3, 500) puts the lights, and a star moved
        // elsewhere would leave the middle of its cone. The picture, at 540, is larger than the
        // place and 10 lower.
        Node Star(string name, float x, params IEnumerable<IPiece?> then) => Spot(name, x, Boards + 250, 440, 520, Lively(name, x, Boards + 240, 540), then);

        // As in V3, the star that bears the answer's name gets an empty AsOne(), and the two have
        // to change together. Some pieces must keep step: the corn leaves at .9 just where the
        // popcorn comes at .9, and Bear and the pot above him go from 900 to 260 with the same
        // start and length, so that he seems to carry it. The pot wobbles at 1.2, after both have
        // stopped at 1.1.
        return AskOnPages(Place.Theatre, "fox",
            new QuestionPage("It's brown, and it wants a bath!", "potato", OnStage(3, Star("herb", -500), Star("potato", 0, AsOne()), Star("corn", 500)))
                .Then(OnStage(1,
                    WithFace(Potato, -60, 110, 640, 0, .1f).Wobbles(7, .1f).Wobbles(7, .8f),
                    Pic("🛁", 0, -160, 1000),
                    Pic("rubber-duck", -660, -230, 260).Bobs(0, 60, .2f, .3f),
                    Pic("🫧", 560, 230, 260).Comes(.2f), Pic("🫧", -430, 260, 200).Comes(.5f))),
            new QuestionPage("One coat, two coats, and wet eyes!", "onion", OnStage(3, Star("pot", -500), Star("corn", 0), Star("onion", 500, AsOne())))
                .Then(OnStage(1, Coats(0, 330), Pic(Sorry, 0, -150, 420).Trembles(.2f))),
            new QuestionPage("It has so many yellow teeth!", "corn", OnStage(3, Star("onion", -500), Star("corn", 0, AsOne()), Star("soup", 500)))
                .Then(OnStage(1, WithFace(Corn, 0, -10, 1000, 0, .08f), Pic("🪥", 330, 20, 520).Bobs(-200, 0, .1f, .3f).Bobs(-200, 0, .8f, .3f),
                    Pic("🫧", 240, 200, 260).Comes(.4f))),
            new QuestionPage("Is it grass? Mmm, no! It smells good!", "herb", OnStage(3, Star("herb", -500, AsOne()), Star("potato", 0), Star("onion", 500)))
                .Then(OnStage(1, Fox(Pose.Bow, 0, 1.4f).WithMoustache("#57B04A").Feels(Feeling.Proud), Pic("🌹", 500, 300, 200).Moves(420, -330, .1f, .6f))),
            new QuestionPage("Is it a red hat? No, it's heavy!", "pot", OnStage(3, Star("corn", -500), Star("herb", 0), Star("pot", 500, AsOne())))
                .Then(OnStage(1, Fox(Pose.Dance, 0).Wears(ThePot, 0).Feels(Feeling.Surprised), Pic("⭐", 330, 300, 170).Comes(.3f), Pic("⭐", -330, 290, 140).Comes(.5f))),
            // It's so hot that there is popcorn.
            new QuestionPage("Is it orange juice? No, it's hot!", "soup", OnStage(3, Star("potato", -500), Star("soup", 0, AsOne()), Star("corn", 500)))
                .Then(OnStage(1, Fox(Pose.Shout).Feels(Feeling.Spicy), Pic("🔥", -60, 20, 420).Turned(90).Comes(.1f),
                    Pic(Corn, 500, -60, 620).Trembles(.2f).Leaves(.9f), Pic("🍿", 500, -60, 700).Comes(.9f))))
        .After(
            ([("fox", "Splish, splash! I'm washing the potato.")], View(Place.Farm, 1.7f, 0, 60,
                Friend("fox", 0, Pose.Wash, 1.7f, -560).FacingRight(), Pic(Potato, 410, -30, 300).Wobbles(8, .3f).Wobbles(8, 1.2f),
                Friend("🦆", -690, Pose.Cheer, 1, -430), Pic("🫧", 560, 250, 260).Comes(.6f))),
            ([("fox", "An onion has lots of coats.")], View(Place.Farm, 1.6f, 200, 60,
                Coats(260, 330), Friend("fox", -620, Pose.Shrug, 1.35f, -480).FacingRight().Feels(Feeling.Surprised), Pic(Onion, 250, -220, 480))),
            ([("fox", "Crunch! The corn is sweet.")], View(Place.Garden, 1.7f, -100, 60,
                Friend("fox", -330, Pose.Eat, 1.7f, -620, Corn).FacingRight().Feels(Feeling.Yummy), Pic(Corn, 470, -130, 700), Friend("🐁", 480, Pose.Eat, .9f, 150, Corn))),
            ([("fox", "One herb for me, one for you.")], View(Place.Meadow, Mood.Evening, 1.5f, 200, 60,
                Friend("fox", -330, Pose.Hold, 1.4f, -480, TheHerb).FacingRight().Feels(Feeling.Happy), Friend("🐐", 400, Pose.Eat, 1.6f, -430, TheHerb))),
            // Whose legs are those?
            ([("fox", "Clang! Here comes the pot.")], View(Place.Farm, Mood.Evening, 1.5f, 0, 60,
                Friend("fox", -620, Pose.Ears, 1.3f, -460).FacingRight().Feels(Feeling.Surprised),
                Friend("bear", 900, Pose.Run, 1.3f, -450).Moves(260, -450, .1f, 1), Pic(ThePot, 900, 170, 740).Turned(180).Moves(260, 170, .1f, 1).Wobbles(5, 1.2f))),
            ([("fox", "Shh! The soup is going blub, blub.")], View(Place.Farm, Mood.Night, 1.7f, 200, 60,
                Friend("fox", -440, Pose.Hush, 1.6f, -600).FacingRight(), Pic(TheSoup, 360, -170, 820), Pic("🫧", 240, 130, 210).Moves(180, 330, .2f, 1.6f),
                Pic("🫧", 520, 140, 160).Moves(560, 360, .6f, 1.6f))));
    }

    // Where feet stand on the stage.
    const float Boards = -330;

    /// <summary>The stage in the evening with so many lights, and who sits before it.</summary>
    static Node OnStage(int lights, params IEnumerable<IPiece?> with) => View(Place.Theatre, Mood.Night, 1.25f, 0, 60,
        [.. SideBySide(lights, 500).SelectMany(x => new[] { Stretched("cone of light", x, 100, 640, 900), Oval(x, Boards, 560, 110, "#FFF0B060") }), .. with, Audience()]);

    // They are seen from behind.
    static Node Audience() => AsOne(
        new[] { ("rabbit", -850f), ("bear", 800), ("mouse", -560) }.Select(one => Pic(Doing(one.Item1, Pose.Stand), one.Item2, -560, 620).Lit("#150A26")));

    /// <summary>Each word as somebody who looks at us.</summary>
    Node Lively(string name, float x, float y, float size)
    {
        // Both are fractions of the picture's size, up first: on a star of 540 the pot's face sits
        // about 76 below the middle and the corn's about 43 above it. Potato has no entry of its
        // own and takes 0, 0, as a new word would until it gets one.
        var (up, aside) = name switch { "corn" => (.08f, 0f), "pot" => (-.14f, 0), "soup" => (-.2f, 0), "onion" => (-.08f, 0), "herb" => (-.1f, .02f), _ => (0, 0) };
        // WithFace wants aside before up, the other way round from the tuple above.
        return WithFace(PictureOf(name), x, y, size, aside, up);
    }

    /// <summary>
    /// The face is drawn for a picture of 700 and scaled by size / 700, so at 540 the eyes stand
    /// about 35 from the middle instead of 46. aside and up are multiplied by size, which keeps the
    /// face on the same spot of the picture however large it is. Both white glints sit 6 to the
    /// left of their eye and aren't mirrored, so the light seems to come from one side.
    /// </summary>
    static Node WithFace(Sprite thing, float x, float y, float size, float aside, float up) => Group(thing.Name, x, y, size, size,
        Pic(thing, 0, 0, size),
        AsOne(
            Oval(-46, 0, 40, 60, Color.Ink), Oval(46, 0, 40, 60, Color.Ink), Oval(-52, 12, 14, 18, Color.White), Oval(40, 12, 14, 18, Color.White),
            Cut("M -38 44 Q 0 62 38 44 Q 30 96 0 96 Q -30 96 -38 44 Z", 8, "#7A1F3D")).Sized(size / 700).At(aside * size, up * size));

    // They hang on a line, the largest first.
    static Node Coats(float x, float y) => AsOne(
        [Cord("#F2E2C4", 9, new(-1000, y + 40), new(1000, y + 10)), .. SideBySide(3, 300).Select((at, i) => Coat(x + at, y - 90 + i * 12, 1 - i * .16f))]);

    /// <summary>
    /// Hanger and coat are drawn at full size around 0, 0, then scaled and placed as one. Stroke
    /// and Cut count heights in opposite directions: the hanger's end at 62, 88 meets the shoulder
    /// at 62, -88. Coats asks for sizes 1, .84 and .68 and sets each coat 12 higher than the one
    /// before, so that the shorter hooks still reach the line.
    /// </summary>
    static Node Coat(float x, float y, float size) => AsOne(
        Stroke("M -62 88 L 0 122 L 62 88 M 0 122 V 146", 11, "#8A5A3C"),
        Cut("M -40 -96 L -62 -88 L -150 20 L -104 58 L -74 26 C -96 80 -92 110 -70 130 H 70 C 92 110 96 80 74 26 L 104 58 L 150 20 L 62 -88 L 40 -96 Q 0 -60 -40 -96 Z", 14, "#F3BC6E", "#C9803A"),
        Oval(0, 10, 20, 20, "#8A5A3C"),
        Oval(0, -50, 20, 20, "#8A5A3C")).Sized(size).At(x, y);
}
