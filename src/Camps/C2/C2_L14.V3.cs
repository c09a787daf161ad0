/*
 * Asks six riddles about food, then lets Panda say a sentence about each of the six words. On a
 * question page Behind puts Panda and three Food pictures on a table, a bed of earth or snow, and
 * Then adds the picture that follows. Five of the six scenes in After come from Unpacks, and the
 * pot has a view of its own. Unpacks puts Panda and his basket on opposite sides through side, 1
 * or -1, but the extra pieces keep their own x, so a change of side means moving those by hand.
 */
namespace Kestova.Camps;

// Panda carries his basket through the world.
public sealed partial class C2_L14
{
    /// <summary>Wherever Panda puts down his basket, on one side or the other, he takes one thing out.</summary>
    static Node Unpacks(Backdrop place, int side, Sprite thing, Node panda, params IEnumerable<IPiece?> with) => View(place, 1.5f, side * 200, 60,
        [
            panda.At(side * 230, panda.Position.Y),
            Pic("🧺", side * -560, -270, 620),
            Pic(thing, side * -560, -60, 260).Moves(side * -400, 260, 0, .3f).Moves(side * 150, 0, .3f, .2f).Leaves(.5f),
            .. with,
        ]);

    /// <summary>
    /// x is 0 here because Unpacks sets it to side * 230 and keeps the height: Panda(1.8f, -640)
    /// with side -1 ends up at -230, -640, and the basket at 560. The unpacked thing flies for .3,
    /// then for .2, and leaves at .5, so a Gets at .5 puts it in his hands without a gap.
    /// </summary>
    static Node Panda(float size = 1.5f, float y = -480) => Friend("panda", 0, Pose.Point, size, y);

    // Where things stand close to the eye, on a table or in a bed of earth.
    const float Top = -230;

    /// <summary>
    /// The upper edge is at -210, because the middle is Top - 200 and half the height is 220. Food
    /// ends at -250, so it stands a little in front of that edge and not on it.
    /// </summary>
    static Node Table(Color? dyed = null) => Plank(0, Top - 200, 2000, 440, dyed);

    /// <summary>
    /// Earth's upper edge lies at -50, and moved down by 140 it comes to -190, close to the
    /// table's. This number doesn't follow Top, so it needs its own change if Top moves.
    /// </summary>
    static Node Bed() => Earth().At(0, -140);

    /// <summary>
    /// Makes one answer to choose, with pictures of different shapes and sizes all standing on one
    /// line. On each page the food that bears the answer's name gets an empty AsOne() as its `then`
    /// and the other two get nothing, so when the answer changes, the AsOne() has to move too.
    /// </summary>
    Node Food(string name, float x, float size, params IEnumerable<IPiece?> then)
    {
        // How far below the middle of its picture it ends.
        var foot = name switch { "potato" => .34f, "pot" => .33f, "onion" => .38f, "soup" => .46f, _ => .44f };
        // Spot is given the middle of the picture, so the distance down to the foot is added to
        // the line at -250. A pot of 430 has its middle at -250 + 430 * .33, about -108, and an
        // onion of 440 at about -83. Corn and herb use the default .44, as a new word would.
        return Spot(name, PictureOf(name), x, Top - 20 + size * foot, size, then);
    }

    // Then they stand before him: on tables, in the ground, in the snow.
    public Node V3()
    {
        // Panda is listed before the ground and so stands behind it, and the foods come last, in
        // front. He keeps to the left at -590, which leaves room for the foods at -190, 260 and
        // 720.
        static Node Behind(Pose pose, Place place, Mood hour, Node ground, params IEnumerable<IPiece?> with) =>
            View(place, hour, 1.5f, 200, 60, [Friend("panda", -590, pose, 1.5f, -620).FacingRight(), ground, .. with]).Stays();
        // Its upper edge is at -220, between the table's edge and the line where food stands, so
        // Food needs no other height here.
        static Node Snow() => Box(0, Top - 240, 2100, 500, 120, Color.White, "#BFD6F2");

        // Each page gives the riddle, the name of the right food, the picture and the sentence
        // that confirms it, and the name has to match one of the three foods on that page. The
        // penguins are spread out by i: nine small ones from -140 to 900, then five larger ones in
        // front from -60 to 860. In After, the strips of potato peel come at .7, 1, 1.3 and 1.6,
        // and each flies off .1 later.
        return AskOnPages(Place.Park, "panda",
            new QuestionPage("Oh, my eyes! What is it?", "onion", Behind(Pose.Think, Place.Kitchen, Mood.Day, Table(), Food("onion", -190, 440, AsOne()), Food("corn", 260, 460),
                Food("pot", 720, 430)), "Yes! I have an onion.")
                // It can cry, too.
                .Then(View(Place.Kitchen, 1.8f, -200, 60,
                    Friend("panda", -420, Pose.Shelter, 1.35f, -500).FacingRight().Feels(Feeling.Laughs), Pic(Sorry, 360, -80, 760).Trembles(.2f),
                    Pic("💦", 330, 360, 330).Comes(.2f), Pic("💦", 720, 230, 260).Comes(.5f), Flat("water", 0, -470, 2000, 240, "#63B8F5D0", 0).Comes(.4f))),
            new QuestionPage("It's long and yellow. What is it?", "corn", Behind(Pose.Think, Place.Farm, Mood.Day, Bed(), Food("potato", -190, 420), Food("herb", 260, 420),
                Food("corn", 720, 520, AsOne())), "Yes! Corn is yellow.")
                // Three, two, one …
                .Then(View(Place.Farm, Mood.Evening, 1.5f, 200, 60,
                    Friend("panda", -600, Pose.PointUp, 1.3f, -470).FacingRight().Feels(Feeling.Surprised),
                    AsOne(Pic("🔥", 180, -430, 380).Turned(180), Pic(Corn, 180, -140, 700), Friend("🐥", 220, Pose.Cheer, .6f, 110)).Moves(0, 130, .2f, 2),
                    Pic("💨", -120, -360, 330).Comes(.2f), Pic("💨", 480, -360, 330).Mirrored().Comes(.3f))),
            new QuestionPage("It's small and green. It smells good!", "herb", Behind(Pose.Nose, Place.Meadow, Mood.Evening, Table("#F2A0B5"), Food("soup", -190, 440),
                Food("herb", 260, 430, AsOne()), Food("onion", 720, 430)), "Yes! It's a green herb.")
                // Somebody takes his jumper for one.
                .Then(View(Place.Meadow, Mood.Evening, 1.6f, -100, 60,
                    Friend("panda", -470, Pose.Hold, 1.3f, -470, TheHerb).FacingRight().Dressed(shirt: Color.White).Feels(Feeling.Surprised),
                    Friend("🐐", 330, Pose.Eat, 2, -470, Dyed("jumper", "#4FB36A")))),
            new QuestionPage("We cook the soup in it. What is it?", "pot", Behind(Pose.Think, Place.CampSite, Mood.Night, Table("#8A5A3C"), Food("corn", -190, 460),
                Food("onion", 260, 430), Food("pot", 720, 460, AsOne())), "Yes! The pot is big.")
                // It's a warm bath.
                .Then(View(Place.CampSite, Mood.Night, 1.7f, 0, 60,
                    Pic("soft light", 100, -200, 1700), Pic("campfire", 100, -400, 620), Friend("🐸", 100, Pose.Cheer, 1.5f, -220),
                    Pic(ThePot, 100, -130, 820), Pic("🫧", 500, 230, 260).Comes(.3f),
                    Friend("panda", -640, Pose.Shrug, 1.2f, -470).FacingRight().Feels(Feeling.Surprised))),
            new QuestionPage("It's hot, and it's for everyone!", "soup", Behind(Pose.Shoulders, Place.Snow, Mood.Day, Snow(), Food("soup", -190, 440, AsOne()), Food("herb", 260, 420),
                Food("pot", 720, 430)), "Yes! The soup is hot.")
                .Then(View(Place.Snow, 1.3f, 200, 60,
                [
                    .. Enumerable.Range(0, 9).Select(i => Friend("🐧", -140 + i * 130, Pose.Cheer, .45f, -130).Floating()),
                    .. Enumerable.Range(0, 5).Select(i => Friend("🐧", -60 + i * 230, Pose.Hold, .85f, -400, TheSoup)),
                    Friend("panda", -560, Pose.Drink, 1.5f, -540, TheSoup).FacingRight().Feels(Feeling.Yummy),
                ])),
            new QuestionPage("It's brown, and it grows in the ground.", "potato", Behind(Pose.Think, Place.Garden, Mood.Evening, Bed(), Food("corn", -190, 480),
                Food("potato", 260, 430, AsOne()), Food("soup", 720, 430)), "Yes! It's a potato.")
                // Who pulls at the other end?
                .Then(View(Place.Garden, Mood.Evening, 1.3f, 0, 260,
                    Friend("panda", -260, Pose.Pull, .95f, -60).FacingRight().AtIt().Feels(Feeling.Effort), Pic("🌱", 60, 50, 330).Wobbles(9, .1f).Wobbles(9, .8f), Earth(),
                    Oval(120, -260, 760, 420, "#6B4229", "#54331F"), Pic(Potato, 60, -250, 560).Floating().Wobbles(4, .1f).Wobbles(4, .8f), Friend("🐁", 400, Pose.Hold, 1, -420))))
        .After(
            // It loses its skin.
            ([("panda", "It's a potato.")], Unpacks(new(Place.Farm), 1, Potato, Panda().Does(Pose.Eat, .5f).Gets(Potato, .5f),
                Enumerable.Range(0, 4).Select(i => Stroke("M -60 0 Q 0 -60 60 0", 38, "#B07A45").At(60 + i * 20, -80).Turned(i * 40)
                    .Comes(.7f + i * .3f)
                    .Moves(-60 + i * 170, -360, .8f + i * .3f, .5f)))),
            // A duck swims in his tears.
            ([("panda", "I have an onion.")], Unpacks(new(Place.River), -1, Onion, Panda(1.8f, -640).Does(Pose.Cry, .8f),
                Pic(Sorry, 190, -190, 400).Comes(.8f),
                Flat("water", 0, -450, 2000, 240, "#63B8F5", 0).Comes(.7f),
                Pic("🦆", -720, -290, 260).Comes(.8f))),
            // A flute!
            ([("panda", "Corn is yellow.")], Unpacks(new(Place.Hills, Mood.Evening), 1, Corn, Panda(1.3f, -430).Does(Pose.Drink, .5f).Gets(Corn, .5f).Feels(Feeling.Content, .5f),
                Friend("🐥", 690, Pose.Cheer, .9f, -420),
                Pic("🎵", 520, 150, 170).Comes(.8f).Moves(700, 330, .8f, 3),
                Pic("🎶", -60, 200, 190).Comes(1.3f).Moves(-170, 380, 1.3f, 3))),
            ([("panda", "It's a green herb.")], Unpacks(new(Place.Meadow), -1, TheHerb, Panda(1.9f, -700).Does(Pose.Eat, .5f).Gets(TheHerb, .5f).Feels(Feeling.Content, .5f).Does(Pose.Sneeze, 1.2f),
                Near("wildflowers", -800, -340, 620),
                Pic("🐝", 230, 160, 190).Moves(900, 420, 1.3f, .6f))),
            ([("panda", "The pot is big.")], View(Place.CampSite, Mood.Night, 1.5f, 200, 60,
                Friend("panda", 0, Pose.Cheer, 1.15f, -230).Feels(Feeling.Laughs),
                Pic(ThePot, 0, -200, 1150),
                Friend("🐁", 720, Pose.PointUp, 1.1f, -420).Feels(Feeling.Surprised))),
            // It is even too hot for somebody else.
            ([("panda", "The soup is hot.")], Unpacks(new(Place.Snow), -1, TheSoup, Panda().Gets(TheSoup, .5f).Feels(Feeling.Sings, .8f),
                Pic("snowman gasps", -750, -130, 560).Grows(.6f, .8f, 1.6f).Moves(-750, -250, .8f, 1.6f),
                Pic("💨", 60, 20, 230).Mirrored().Comes(.9f).Moves(330, 80, 1, .8f).Leaves(1.9f))));
    }
}
