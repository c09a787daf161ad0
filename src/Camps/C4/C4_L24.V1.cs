/*
 * Stages the story of a friend whose mouth is too full to answer, and draws the six pictures that
 * tell the feelings. V1 hands over six scenes of two pictures, with a speaker and a line for each
 * picture; the guesses of the others fail until Fox slips and the sweet flies out. Felt gives V2
 * its pages, one for each entry of Words and in the same order, so both must be reordered
 * together. The hat with the frog is built here too, and the bus windows and V8 share it.
 */
namespace Kestova.Camps;

// Somebody is silent because of a sweet, and then everybody is.
public sealed partial class C4_L24
{
    /// <summary>Her cheeks are full. She can only shake her head.</summary>
    static Node Pip(float x, float size, Pose pose = Pose.Stand, float foot = NearFeet) => Friend("pip", x, pose, size, foot).Feels(Feeling.Chews);

    /// <summary>
    /// Two wobbles of the same strength, one given .4 and the other 1.1, make the shake of the
    /// head. The result is a node again, so it can stand straight in the list of a View.
    /// </summary>
    static Node SaysNo(Node who) => who.Wobbles(6, .4f).Wobbles(6, 1.1f);

    /// <summary>
    /// Pip comes from Pip() as long as the sweet is in her mouth, for that helper puts
    /// Feeling.Chews on her; once it flies out she is a plain Friend. When Fox slips, the numbers
    /// hang together: his run has .2 and 1.2, which add up to 1.4, the number given to both the
    /// fall and the bounce. Change one and the others must follow, or he falls too early or too
    /// late.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("fox", "Good morning, Pip! How are you today?", View(Place.Kitchen, 1.2f, 0, 60, Friend("fox", -430, Pose.Wave, 1.35f, NearFeet), Pip(400, 1.3f))),
            ("bear", "She isn't saying a word. What's the matter, Pip?", View(Place.Kitchen, 1.9f, -200, 60, Pip(230, 2.3f, foot: -800), Friend("bear", -560, Pose.Think, 1.3f, -520).FacingRight())),
        ],
        [
            ("fox", "Are you sad? I can dance for you!", View(Place.LivingRoom, 1.2f, 100, 60, Pip(600, 1.2f), Friend("fox", -160, Pose.Dance, 1.5f, NearFeet), Pic("🎵", 230, 330, 170).Comes(.3f), Pic("🎶", -560, 250, 190).Comes(.8f))),
            ("bear", "No, she isn't sad. Please stop, Fox!", View(Place.LivingRoom, 1.5f, -200, 60,
                Friend("fox", -80, Pose.SitOnTheGround, 1.4f, NearFeet, wears: "lamp").Feels(Feeling.Surprised), Friend("bear", -640, Pose.Refuse, 1.15f, NearFeet).FacingRight(), SaysNo(Pip(570, 1.25f)))),
        ],
        [
            ("bear", "Are you thirsty? Here is some juice.", View(Place.Garden, 1.2f, 0, 60, Friend("bear", -400, Pose.Hold, 1.35f, NearFeet, "🧃").FacingRight(), SaysNo(Pip(370, 1.3f)))),
            ("fox", "No, she isn't thirsty. But I am! Slurp!",
                View(Place.Garden, 1.8f, 200, 60, Friend("fox", 60, Pose.Drink, 1.8f, -660, "🧃").Feels(Feeling.Drinks), Friend("bear", -620, Pose.Shrug, 1.15f, NearFeet).Feels(Feeling.Surprised).FacingRight())),
        ],
        [
            ("owl", "Are you ill? Open your mouth, please!", View(Place.Hospital, 1.3f, 0, 60, Friend("owl", -360, Pose.Hold, 1.5f, NearFeet, "🩺").FacingRight(), Pip(400, 1.4f, Pose.Refuse))),
            ("fox", "Oh! Where is she going?", View(Place.Street, 1.1f, 0, 60, Pip(260, 1.2f, Pose.Run).FacingRight().Moves(620, NearFeet, .2f, 2.5f), Friend("fox", -560, Pose.Point, 1.3f, NearFeet).Feels(Feeling.Surprised).FacingRight())),
        ],
        [
            ("fox", "Wait, Pip! Don't worry. I … whoops!", View(Place.Park, 1.2f, 0, 60, Pic("banana-skin", 60, -400, 230),
                Friend("fox", -430, Pose.Run, 1.4f, NearFeet).FacingRight().Moves(0, NearFeet, .2f, 1.2f).Does(Pose.Fall, 1.4f).Sounds("fx:bounce", 1.4f), Pip(690, 1.1f).Feels(Feeling.Surprised))),
            ("pip", "Ha ha ha! Oh! My sweet!", View(Place.Park, 1.8f, -200, 60, Friend("pip", -260, Pose.Laugh, 1.9f, -640).FacingRight(), Pic("🍬", 0, 20, 430).Moves(520, 130, .1f, .5f).Turns(200, .1f, .8f))),
        ],
        [
            ("pip", "It was a very big sweet. I have one for each of you!", View(new Backdrop(Place.Park, Mood.Evening), 1.2f, 0, 60,
                Friend("pip", -690, Pose.Point, 1.15f, NearFeet).FacingRight(),
                Friend("fox", -200, Pose.Hold, 1.2f, NearFeet, "🍬").Feels(Feeling.Happy), Friend("bear", 260, Pose.Hold, 1.2f, NearFeet, "🍬").Feels(Feeling.Happy), Friend("owl", 690, Pose.Hold, 1.25f, NearFeet, "🍬").Feels(Feeling.Happy))),
            ("pip", "What's the matter? Why are you so quiet?", View(new Backdrop(Place.Park, Mood.Evening), 2, 200, 60,
                Friend("owl", 640, Pose.Stand, 1.45f, -560).Feels(Feeling.Chews), Friend("bear", 130, Pose.Stand, 1.5f, -560).Feels(Feeling.Chews), Friend("fox", -360, Pose.Stand, 1.45f, -560).Feels(Feeling.Chews),
                Friend("pip", -780, Pose.Think, .95f, NearFeet).FacingRight())),
        ]);

    /// <summary>
    /// Size and foot go to the owl alone, and the hat follows her: Felt shows her at 1.35, V8 at
    /// 1.1.
    /// </summary>
    static Node Frogged(float x, float size, float foot = NearFeet) => UnderAFrog(Friend("owl", x, Pose.Shoulders, size, foot).Feels(Feeling.Surprised));

    /// <summary>
    /// Both pictures come with nothing but zeros, so place and size have to come from the two
    /// fractions given to Behind. That is why one hat suits big and small friends alike. The
    /// parameter is called owl, but V8 also passes a fox, a bear and a mouse.
    /// </summary>
    static Node UnderAFrog(Node owl) => owl.Behind(Pic("🎩", 0, 0, 0), -.58f, .62f).Behind(Pic("frog laughs", 0, 0, 0), -.98f, .5f);

    /// <summary>What they feel, and why.</summary>
    static Node[] Felt() =>
    [
        View(Place.Street, 1.6f, 0, 60, Frogged(60, 1.35f, foot: -520)),
        View(new Backdrop(Place.LivingRoom, Mood.Rain), 1.5f, 200, 60, Window(-690, 270, 400, 280, Landscape(new(Place.Hills, Mood.Rain), .5f, 0, 0), Pic("🌧️", 0, 20, 230)), Friend("bear", 60, Pose.SitOnTheGround, 1.6f, NearFeet).Feels(Feeling.Bored), Friend("🐌", 640, Pose.Stand, .7f, NearFeet).Moves(500, NearFeet, 0, 4)),
        View(Place.Desert, 1.3f, 0, 60, Pic("☀️", 560, 300, 330), Friend("fox", 0, Pose.Hold, 1.4f, NearFeet, "glass upside down").Feels(Feeling.Tired).Behind(Pic("tongue", 0, 0, 0), .42f, .16f)),
        View(new Backdrop(Place.Bedroom, Mood.Night), 1.4f, -100, 60, Friend("pip", 60, Pose.Jump, 1.5f, -300).Wears(Clothes.Pyjamas).Feels(Feeling.Happy).Bobs(0, 130, .2f).Bobs(0, 130, 1), Pic("🎂", -560, -270, 330)),
        View(Place.Station, 1.4f, 200, 60, Friend("dad", -640, Pose.Wave, 1.2f, NearFeet).FacingRight(), Friend("zarir", 700, Pose.Wave, 1.15f, NearFeet), Friend("mouse", 60, Pose.Shoulders, 1.1f, NearFeet).Feels(Feeling.Shy), Pic("🌻", 80, -270, 330)),
        View(new Backdrop(Place.Garden, Mood.Night), 1.6f, -200, 60, Friend("rabbit", -80, Pose.Hold, 1.5f, -480, "🔦").Feels(Feeling.Worried), Pic("open basket", 560, -310, 370)),
    ];
}
