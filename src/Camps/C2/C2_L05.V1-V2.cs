/*
 * Shows the fruit stall as a story in twelve pictures and then as a wall of five photos. V1 gives
 * each of its six pages two spoken lines, and AndThen lays a second picture over the first when
 * the second line is due. The small methods below it each build one of these pictures. V2 pairs
 * five taught words by order with five entries, each made of a near photo, a sentence and a
 * picture of what happens next, so words and entries must be added or moved together. Within a
 * picture, later nodes lie in front of earlier ones.
 */
using static Kestova.Camps.OnTheGround;

namespace Kestova.Camps;

// Fox and Pip try everything at Grandma's stall, and Pip takes photos of who eats what.
public sealed partial class C2_L05
{
    /// <summary>
    /// The number given to AndThen is the second at which the other picture appears, and it follows
    /// the length of the first line: 3.9 for Grandma's long greeting, 2.1 for Pip's short wish.
    /// Whoever changes a line should check its number as well.
    /// </summary>
    public Node V1() => Story(
        ([("grandma", "Hello! Do you like fruit? Try some!"), ("fox happy", "Yes, I do! I'm so hungry!")],
            AndThen(3.9f, BehindHerFruit(), BeforeTheFruit())),
        ([("fox yummy", "m, m, mango! It's so sweet!"), ("pip", "Do you like melons, Fox?")],
            AndThen(2.8f, SweetAsHoney(), UnderTheMelon())),
        ([("fox happy", "Yes, I do! Yum! And what is this?"), ("grandma worried", "It's a lemon. Be careful, Fox!")],
            AndThen(3, WhatIsThis(), GrandmaKnowsIt())),
        ([("fox sour", "Ooooh! It's sour! So sour!"), ("pip laughs", "Ha ha! Look at your face!")],
            AndThen(2.6f, SoSour(), PipLaughs())),
        ([("pip", "I want to try it, too!"), ("fox scared", "No, Pip! Stop!")],
            AndThen(2.1f, AsLargeAsPip(), FoxComesTooLate())),
        ([("pip yummy", "Mmm! I like lemons! One more, please!"), ("fox surprised", "What? You like lemons?")],
            AndThen(3.4f, OneMore(), FoxFallsOver())));

    // Each of the two lines has a picture.
    static Node AndThen(float at, Node first, Node second) => new Node("page") { With = { first, second.Appears(at) } }.Fill();

    /// <summary>
    /// The heap comes after Grandma, so that it hides her lower part and she stands behind it.
    /// </summary>
    Node BehindHerFruit() => View(Place.Market, 1.4f, 0, 40,
        Friend("grandma", 100, Pose.Beckon, 1.5f, -420).Feels(Feeling.Happy),
        Heap(0, -330, 380));

    // It lies on the table before him.
    static Node BeforeTheFruit() => View(Place.Market, 1.7f, -200, 0,
        Friend("fox", -60, Pose.Clap, 1.6f, -520).Feels(Feeling.Hungry).Looks(6, -6),
        Plank(0, -480, 2000, 330),
        Pic(Lemon, -610, -150, 400),
        Pic(Pear, 430, -140, 420),
        Pic(Peach, 770, -155, 380));

    /// <summary>
    /// The bee's first flight starts at .2 and takes 1.2 seconds, so the second can start at 1.4
    /// without a jump. It ends at 2.4, before the next picture comes at 2.8. The mango is passed as
    /// what Fox holds, so it needs no place of its own.
    /// </summary>
    static Node SweetAsHoney() => View(Place.Market, 1.8f, 300, 0,
        Friend("fox", 60, Pose.Eat, 1.9f, -740, Mango).Feels(Feeling.Yummy),
        Pic("🐝", -520, 200, 200).Moves(-330, 260, .2f, 1.2f).Moves(-450, 130, 1.4f, 1),
        Pic("💛", 560, 300, 170).Comes(.5f));

    // Two feet look out.
    static Node UnderTheMelon() => View(Place.Market, 1.3f, -100, 60,
        Friend("fox", 560, Pose.Mouth, 1, -350).Feels(Feeling.Surprised).Looks(-8, 4),
        Friend("pip", -230, Pose.Cheer, .85f, -390).Feels(Feeling.Effort),
        Pic(Melon, -230, 240, 480).Wobbles(7, .3f, .4f).Wobbles(7, 1.4f, .4f));

    /// <summary>
    /// The lemon is 620 large around y -60, so it reaches up to about 250. The ladybird stands at
    /// 160, a little below that edge, because the lemon is narrower away from its middle. Moving or
    /// resizing the lemon means moving her too.
    /// </summary>
    static Node WhatIsThis() => View(Place.Market, 1.7f, 0, -60,
        Friend("fox", -330, Pose.Think, 1.7f, -660).Feels(Feeling.Surprised).Looks(8, -2),
        Plank(430, -430, 1000, 260),
        Pic(Lemon, 430, -60, 620).Floating(),
        Friend("🐞", 470, Pose.Wave, .5f, 160));

    /// <summary>
    /// Fox isn't here, so the lemon has to show what Grandma means: it is 900 large, and her eyes
    /// turn left and down to it.
    /// </summary>
    static Node GrandmaKnowsIt() => View(Place.Market, 1.5f, 300, 0,
        Friend("grandma", 260, Pose.Head, 1.5f, -500).Feels(Feeling.Scared).Looks(-8, -4),
        Pic(Lemon, -480, -170, 900).Turned(-14));

    /// <summary>
    /// The larger a friend is, the lower he has to stand to keep his face in the picture: -1000 at
    /// size 2.4 here, but -330 at size 1 in PipLaughs. Both shivers, at .2 and 1.6, start before
    /// Pip's picture covers this one at 2.6.
    /// </summary>
    static Node SoSour() => View(Place.Market, 2, 0, 0,
        Friend("fox", 0, Pose.Shoulders, 2.4f, -1000).Feels(Feeling.Sour).Trembles(.2f).Trembles(1.6f),
        Pic(Lemon, 620, -260, 420).Turned(30).Floating());

    /// <summary>
    /// The lemon is Pip's seat, so it comes before her and shares her x of -300. Fox keeps the pose
    /// and the sour face of the picture before, as nothing is carried over by itself.
    /// </summary>
    static Node PipLaughs() => View(Place.Market, 1.4f, -300, 40,
        Friend("fox", 560, Pose.Shoulders, 1, -330).Feels(Feeling.Sour),
        Pic(Lemon, -300, -250, 560).Turned(90).Floating(),
        Friend("pip", -300, Pose.Laugh, 1.15f, -50));

    /// <summary>
    /// The lemon has Pip's x and comes after her, so it lies in front and her arms seem to go round
    /// it. From here on the pictures of the story are in evening light; one in another mood would
    /// break the row.
    /// </summary>
    static Node AsLargeAsPip() => View(Place.Market, Mood.Evening, 1.5f, 200, 0,
        Friend("pip", -60, Pose.Hug, 1.4f, -420).Feels(Feeling.Happy),
        Pic(Lemon, -60, -260, 430).Turned(-8).Floating());

    /// <summary>
    /// Pip is eating from the start while Fox still needs 1.2 seconds from 900 to 380, which is
    /// what makes him late. She faces right because he comes from there.
    /// </summary>
    static Node FoxComesTooLate() => View(Place.Market, Mood.Evening, 1.3f, 0, 60,
        Friend("pip", -500, Pose.Eat, 1.2f, -400, Lemon).FacingRight(),
        Friend("fox", 900, Pose.Run, 1.3f, -330).AtIt().Feels(Feeling.Scared).Moves(380, -330, 0, 1.2f));

    /// <summary>
    /// Each vector holds x, y and, as its third number, the size. The turn depends on the index,
    /// which makes one picture look like different lemons: -40, 27, 4, -19 and 48 degrees. They
    /// come after Pip, so the lemons lie before her.
    /// </summary>
    static Node OneMore() => View(Place.Market, Mood.Evening, 1.5f, -300, 0,
    [
        Friend("pip", 0, Pose.Eat, 1.3f, -190, Lemon).Feels(Feeling.Yummy),
        .. new Vector3[] { new(-330, -330, 360), new(330, -330, 360), new(0, -300, 400), new(-620, -380, 300), new(620, -380, 300) }
            .Select((at, i) => Pic(Lemon, at.X, at.Y, at.Z).Turned(i * 67 % 90 - 40).Floating()),
    ]);

    /// <summary>
    /// Fox is surprised for one second before he falls, so that his face can be seen first. Pip
    /// dances on the other side, far enough away to leave him room.
    /// </summary>
    static Node FoxFallsOver() => View(Place.Market, Mood.Evening, 1.3f, 100, 60,
        Friend("fox", 330, Pose.Eyes, 1.3f, -400).Feels(Feeling.Surprised).Does(Pose.Fall, 1),
        Friend("pip", -450, Pose.Dance, 1.2f, -400).Feels(Feeling.Yummy),
        Pic(Lemon, -700, -300, 260));

    // Pip takes a photo of each.
    public Node V2() => PhotoWall("pip", Place.Market,
    [
        Taught("lemon", "The lemon is sour.", "Careful, don't eat it! It's so sour!"),
        Taught("mango", "The mango is sweet.", "m, m … It's sweet. What is it?"),
        Taught("nut", "The nut is hard.", "Crack, crack! What is very hard?"),
        Taught("pear", "The pear is green.", "It's green, and Frog likes it. What is it?"),
        Taught("peach", "The peach is soft.", "It's pink and soft. What is it?"),
    ],
        (FromNear(View(Place.Beach, 1.4f, 0, 40,
            Friend("fox", 0, Pose.Shoulders, .9f, -390).Feels(Feeling.Sour).Trembles(.3f),
            Pic(Lemon, 270, -230, 270))),
            "Fox is making tea. Oh no, it's sour, too!", View(Place.Beach, Mood.Evening, 1.5f,
                Friend("fox", -360, Pose.Cheer, 1.4f, -430).Feels(Feeling.Surprised), Pic("🍵", 360, -130, 620), Pic(Lemon, 360, 430, 260).Moves(360, 130, .3f, .5f), Pic("💦", 360, 260, 260).Comes(.8f))),
        (FromNear(View(Place.Jungle, 1.5f, 200, 40,
            Friend("bear", 60, Pose.Eat, .85f, -390, Mango).Feels(Feeling.Yummy),
            Pic(Mango, 290, -270, 200))),
            "Three mangoes, and they are all for Bear!", View(Place.Jungle, Mood.Evening, 1.5f,
                Friend("bear", 0, Pose.Juggle, 1.05f, -430, Mango).Feels(Feeling.Happy))),
        (FromNear(View(Place.Forest, 1.6f, -200, 40,
            Pic(Nut, -60, -180, 420),
            Friend("mouse", 240, Pose.Kick, 1, -380).AtIt().Feels(Feeling.Effort),
            Pic("💥", 110, -280, 150).Comes(.5f))),
            "Run, Mouse! The nut is coming!", View(Place.Forest, Mood.Day, 1.7f,
                Pic("💨", -900, -250, 300).Moves(-500, -250, .2f, 1.4f), Pic(Nut, -640, -130, 620).Moves(-60, -130, .2f, 1.4f).Turns(-330, .2f, 1.4f), Friend("mouse", 330, Pose.Run, 1.3f, -430).AtIt().FacingRight().Feels(Feeling.Scared).Moves(560, -430, .2f, 1.4f))),
        // Who is as green as that isn't seen at once.
        (FromNear(View(Place.River, 1.5f, 0, 40,
            Friend("🐸", 190, Pose.Laugh, .8f, -330),
            Pic(Pear, -10, -150, 500))),
            "Hop! Now Frog has a green chair.", View(Place.River, Mood.Day, 1.7f,
                Pic(Pear, 0, -210, 560), Friend("🐸", 460, Pose.Jump, .75f, -430).Moves(30, 25, .3f, .5f).Does(Pose.Cheer, .8f).Meant())),
        // It's a pillow.
        (FromNear(View(Place.Bedroom, Mood.Night, 1.6f, 300, 0,
            Pic(Peach, 60, -180, 480),
            Friend("🐁", 60, Pose.Sleep, 1, 20),
            Pic("💤", 250, 120, 120).Comes(.3f)).Bare()),
            "Boing, boing! Mouse can't sleep now.", View(Place.Bedroom, Mood.Night, 1.7f,
                Pic(Peach, 0, -180, 760), Friend("🐁", 0, Pose.Jump, 1.1f, 100).Floating().Meant().Feels(Feeling.Laughs).Bobs(0, 170, .3f).Bobs(0, 170, 1).Bobs(0, 170, 1.7f))));
}
