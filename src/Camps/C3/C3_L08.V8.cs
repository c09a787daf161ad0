/*
 * Runs a quiz of ten riddles with a counter, and closes with a party page and a last spoken line.
 * V8 writes each riddle as a text, an answer and a page, and builds the choices mostly with Thing
 * and Who from V3, adding a Spot or Other where those don't fit. What a right choice sets off
 * carries a small tale along: the wind takes the princess's crown on the first page and wears it
 * again on the last. Wind and InTheHall are the pieces that several pages share.
 */
namespace Kestova.Camps;

// The wind is back, and wants to have everything. In the end it is good for something: there are candles on the cake.
public sealed partial class C3_L08
{
    /// <summary>
    /// What it wears is placed and sized as a share of the cloud, so it sits alike at each size:
    /// for 300 it is 120 big, 24 to the left and 126 up. Without it a null goes into the group,
    /// which therefore has to accept one. V7 uses the wind as well, bare-headed.
    /// </summary>
    static Node Wind(float x, float y, float size, Sprite? wears = null) => Group("wind", x, y, 0, 0,
        Pic("blowing-cloud", 0, 0, size),
        wears is null ? null : Pic(wears, -.08f * size, .42f * size, .4f * size));

    /// <summary>
    /// The hall and the window go in before the caller's pieces, so that these stand in front. The
    /// window is always at -560, and pieces placed there cover it.
    /// </summary>
    static Node InTheHall(params IEnumerable<IPiece?> there) => Page(Place.Castle, [Hall("#FFEBD2"), Near("castle window", -560, 170, 700), .. there]);

    /// <summary>
    /// Each answer has to be the name of a choice on its own page: "castle" and "wind" are named in
    /// a Spot, "queen" and "dragon" by Who, "ring" and "wand" by Thing. The wrong choices mostly
    /// get no list of their own, and then Thing and Who bring just a new copy of the picture.
    /// </summary>
    public Node V8()
    {
        // These figures are made beforehand because each is used twice by reference, once as a
        // piece of the page and once as the of in an Instead that removes it. Each belongs to one
        // page only; the dragon's page takes away two, cries and blows. If another page needs the
        // same pose, make a new node for it.
        Node bare = Princess(-720, Pose.Shrug, 1.1f, crowned: false, y: -400), cries = Princess(-720, Pose.Head, 1.1f, crowned: false, y: -400), asks = Princess(-720, Pose.Beckon, 1.1f, y: -400),
            blows = Wind(60, 320, 300, Crown), bored = Friend("fox", -720, Pose.Think, 1.1f, -400).FacingRight(), hatted = Friend("zarir", -720, Pose.Stand, 1.1f, -400, wears: "🎩").FacingRight();
        // WithCounter takes the quiz first and then the closing page, and Ends adds the words
        // spoken there. In a choice's list the thing is drawn anew if it is to be seen afterwards:
        // the castle comes a second time after the dragon, so that he looks out from behind it.
        // Times that belong together are worked out from i, as with the wand's rabbits: the third
        // appears, pops and sets off at .3 + 2 * .3 = .9 and arrives at 1.4.
        return WithCounter(AskOnPages(Place.Castle, "pip",
            new("She has a crown and a purple dress.", "princess", View(Place.Castle, 1.3f, 200, 60,
                Wind(-660, 130, 420),
                Who("queen", -260, 1),
                Who("princess", 250, 1.2f, Princess(250, Pose.Head, 1.2f, crowned: false, y: -400).Feels(Feeling.Surprised), Pic(Crown, 250, 250, 300).Moves(-660, 330, .2f, .9f).Turns(-360, .2f, .9f)),
                Who("dragon", 760, .85f))),
            new("A king wears it on his head.", "crown", InTheHall(
                bare,
                Thing("ring", -240, 380),
                Thing("crown", 250, 580, new Instead { of = bare }, Princess(-720, Pose.Mouth, 1.1f, crowned: false, y: -400),
                    Friend("mouse", 250, Pose.Shrug, 1.2f, -400), Pic(Crown, 250, -150, 580).Floating().Grows(.7f, .1f, .4f).Moves(250, 200, .1f, .4f)),
                Thing("wand", 770, 420))),
            new("Who can catch things up in the sky?", "dragon", View(Place.Mountains, 1.4f, 0, 60,
                cries, blows,
                Who("🐈", -280, .95f),
                Who("dragon", 310, 1.3f, new Instead { of = cries }, new Instead { of = blows }, Princess(-720, Pose.Clap, 1.1f, crowned: false, y: -400),
                    Friend(TheDragon, 310, Pose.Fly, 1.25f, -330, wears: Crown).Floating().Moves(130, -250, .1f, .6f), Wind(760, 230, 330)),
                Who("mouse", 790, .9f))),
            new("Give me your hand! It's for your finger.", "ring", View(Place.Castle, Mood.Evening, 1.6f, 260,
                asks,
                Thing("crown", -230, 400),
                Thing("ring", 250, 560, new Instead { of = asks }, Princess(-720, Pose.Laugh, 1.1f, y: -400),
                    Friend(TheDragon, 250, Pose.Sit, 1.35f, -400).Feels(Feeling.Proud), Pic(Ring, 250, -150, 560).Floating().Grows(.5f, .1f, .5f).Moves(315, 150, .1f, .5f)),
                Thing("wand", 790, 420))),
            new("It's only a stick, but it can do magic!", "wand", View(Place.Castle, Mood.Night, 1.4f, -100,
                Wind(-640, 60, 480, "🎩"),
                Thing("wand", -60, 560, Pic(Wand, -60, -160, 560).Floating().Turns(-30, 0, .25f).Turns(20, .25f, .25f).Turns(0, .5f, .25f),
                    AsOne(SideBySide(3, 250).Select((x, i) => Friend("🐇", -620, Pose.Jump, .7f, 100).Floating().Appears(.3f + i * .3f).Moves(130 + x, 130 - i % 2 * 130, .3f + i * .3f, .5f).Sounds("fx:pop", .3f + i * .3f)))),
                Thing("ring", 450, 380),
                Thing("crown", 800, 340))),
            new("It has towers, a wall and a big door.", "castle", View(Place.Hills, Mood.Evening, 1.3f, 0, 60,
                Friend("pip", -780, Pose.PointUp, .9f, -400).FacingRight(),
                Spot("house", -330, -190, 400, 420, Near("cottage", -330, -190, 480)),
                Spot("castle", 300, -30, 800, 560, Near("castle", 300, -60, 1000), Friend(TheDragon, 300, Pose.Cheer, 1.1f, -230).Moves(300, -80, .1f, .5f), Near("castle", 300, -60, 1000)),
                Spot("tent", 830, -260, 260, 260, Pic("⛺", 830, -260, 330)))),
            new("You can't see it, but you can hear it.", "wind", View(Place.Castle, Mood.Evening, 1.5f, 200,
                hatted,
                Other("sun", "🌞", -300, 60, 420),
                Spot("wind", 270, 60, 620, 520, Wind(270, 60, 640), Wind(270, 60, 640, "🎩").Moves(180, 60, .1f, .3f).Moves(270, 60, .5f, .5f).Sounds("fx:whoosh", .1f),
                    new Instead { of = hatted }, Friend("zarir", -720, Pose.Head, 1.1f, -400).FacingRight().Feels(Feeling.Surprised)),
                Other("moon", "🌝", 770, 60, 380))),
            new("q, q! Her dress is red.", "queen", InTheHall(
                Who("princess", -560, .95f),
                Who("queen", 130, 1.1f, Near("throne", 130, 10, 1000), Friend("mum", 130, Pose.Sit, 1.05f, -330, wears: Crown).Dressed("#E5484D"), Friend("🐈", 130, Pose.Sleep, .6f, -130).Floating().Comes(.3f)),
                Who("dragon", 690, 1))),
            new("p, p! Dance for us, please!", "princess", InTheHall(
                bored,
                Who("princess", -190, 1.1f, new Instead { of = bored }, Princess(-190, Pose.Dance, 1.15f, y: -400), Friend("fox", -680, Pose.Dance, 1.1f, -400).FacingRight(), Pic("🎶", 60, 300, 230).Comes(.2f)),
                Who("queen", 330, 1),
                Who("🐈", 800, .85f))),
            new("He's green, and he has pink wings.", "dragon", View(Place.Party, Mood.Evening, 1.4f, 0, 60,
                Pic("🎂", -230, -190, 480),
                Who("🐸", -690, 1),
                Who("dragon", 290, 1.25f, Friend(TheDragon, 250, Pose.Cheer, 1.3f, -400), Pic("🍓", -230, 130, 150).Comes(.3f)),
                Who("queen", 770, 1)))),
            View(Place.Party, Mood.Evening, 1.3f, 0, 60,
                new Confetti(),
                Wind(-640, 130, 560, Crown).Moves(-560, 130, .3f, .4f).Moves(-640, 130, 1, .4f).Sounds("fx:whoosh", .3f),
                Pic("🎂", 0, -110, 700),
                Friend(TheDragon, 460, Pose.Cheer, 1.05f, -400),
                Princess(800, Pose.Clap, .9f, crowned: false, y: -400)))
            .Ends("pip", "Thank you, dragon! And now, wind: blow!");
    }
}
