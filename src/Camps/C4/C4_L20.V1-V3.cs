/*
 * Builds the first three activities out of spoken lines and the pictures that go with them: V1
 * hands Story its lines in pairs, V2 hands PhotoWall six questions with two pictures each, and V3
 * hands TalkInPictures one long conversation. The static helpers draw what comes back again and
 * again, a classroom, a blackboard, a bell post and the fox, and the later activities of the class
 * call them too. They keep no state, so each call makes new nodes. In V2 the questions and the
 * picture pairs are two lists in the same order, music, art, PE, maths, Chinese, English, so a
 * lesson must move in both.
 */
namespace Kestova.Camps;

// Whatever lesson it is, Fox has brought the wrong thing.
public sealed partial class C4_L20
{
    /// <summary>A classroom with a free wall.</summary>
    static Node Class(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Classroom, zoom, x, 50, with).Bare(Furnishing.Blackboard);

    /// <summary>
    /// The board is put together around its own middle, and x and y place the whole group, so the
    /// parts stay at 0, 0. Wood comes first and green on top of it, 50 smaller each way, which
    /// leaves a rim of 25. The text is not written out but names a picture, "chalk: " and the text,
    /// so a new text needs a picture of that name. The size scales everything at the end: at .9 the
    /// board is 504 wide and at .95 it is 532, which still fits between friends who stand 610
    /// apart, as they do in V4.
    /// </summary>
    static Node Chalked(string text, float x, float y, float size) => Group("board", x, y, 0, 0,
        Flat("wood", 0, 0, 560, 380, "#B97B4B", 26),
        Flat("green", 0, 0, 510, 330, "#2F7A5A", 16),
        Pic($"chalk: {text}", 0, 0, 470)).Sized(size);

    /// <summary>A bell hangs from its arm, below this point.</summary>
    internal static Node Post(float x, float y, float size) => AsOne(Box(x + size * .62f, y / 2 + NearFeet / 2 + 20, 44, y - NearFeet + 40, 14, "#A9704A", "#8A5633"), Box(x + size * .28f, y + 10, size * .9f, 40, 14, "#B97B4B", "#8A5633"));

    /// <summary>
    /// Friend takes the pose before the size, but here the size comes first, so mind the order when
    /// one call is turned into the other. With no sprite his hands stay empty, and with no foot he
    /// stands at NearFeet like most of his friends. Foot is last, so a picture that changes only
    /// the ground under him names it: foot: -60 lifts him onto the football, which lies at -240
    /// with a size of 430, while -560 and -700 go with the close pictures, where his size is 1.6 to
    /// 1.9.
    /// </summary>
    static Node Fox(float x, float size, Pose pose, Sprite? holds = null, float foot = NearFeet) => Friend("fox", x, pose, size, foot, holds);

    /// <summary>
    /// Each inner list is a pair of lines, and the second picture answers the first: the bag or the
    /// closed lunch box comes before the wrong thing in it. Where Fox jumps on the ball, its
    /// wobbles, its sounds and his bobs share the starts .1 and .9, so they must be changed
    /// together or he lands beside the beat. A bell has to hang under the arm of its post, and its
    /// drop grows with the size: 460 down to 250 for a bell of 460, and 470 down to 330 for one of
    /// 300, a little under half the size each time.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("owl", "There's the bell! Come in, please! We have music.", View(Place.SchoolYard, 1.2f, 100, 50, Post(330, 460, 460), Ringing(330, 250, 460), Friend("owl", -430, Pose.Wave, 1.5f, NearFeet))),
            ("fox", "I'm late! I'm late!", View(Place.Street, 1.3f, 0, 50, Fox(-300, 1.5f, Pose.Run).FacingRight().Feels(Feeling.Scared).Moves(60, NearFeet, .1f, 2.5f), Pic("💨", -760, -230, 300))),
        ],
        [
            ("owl", "Take your violins and your drums!", View(Place.Theatre, 1.2f, 0, 50, Friend("owl", -690, Pose.Point, 1.2f, NearFeet),
                Friend("rabbit", -130, Pose.PlayTheViolin, 1.15f, NearFeet), Friend("mouse", 370, Pose.Drum, 1.2f, NearFeet), Fox(760, 1.1f, Pose.Hold, "🎒"))),
            ("fox", "Here is my drum. Oh! It's my football!", View(Place.Theatre, 1.8f, 200, 50, Fox(0, 1.9f, Pose.Hold, "⚽", -700).Feels(Feeling.Surprised))),
        ],
        [
            ("rabbit", "You can't play music with a ball!", View(Place.Theatre, 1.4f, -200, 50, Friend("rabbit", -330, Pose.Refuse, 1.4f, NearFeet), Fox(400, 1.3f, Pose.Hold, "⚽"))),
            ("fox", "Yes, I can! Boom, boom, boom!",
                View(Place.Theatre, 1.2f, 0, 50, Pic("⚽", -300, -240, 430).Wobbles(5, .1f).Wobbles(5, .9f).Sounds("fx:bounce", .1f).Sounds("fx:bounce", .9f),
                    Fox(-300, .85f, Pose.Jump, foot: -60).Floating().Meant().Feels(Feeling.Laughs).Bobs(0, 60, .1f).Bobs(0, 60, .9f),
                    Friend("rabbit", 500, Pose.Ears, 1.3f, NearFeet), Pic("🎵", 60, 300, 200).Comes(.3f), Pic("🎶", 330, 330, 220).Comes(.8f))),
        ],
        [
            ("bear", "Now we have PE. Fox, we need your ball!", View(Place.Playground, 1.2f, 0, 50, Friend("bear", -430, Pose.Point, 1.35f, NearFeet).FacingRight(), Fox(430, 1.25f, Pose.Hold, "🎒"))),
            ("fox", "My ball? I only have my drum.", View(Place.Playground, 1.7f, 200, 50, Fox(60, 1.7f, Pose.Drum, foot: -560).Feels(Feeling.Shy), Friend("bear", -640, Pose.Head, 1.15f, NearFeet).Feels(Feeling.Surprised))),
        ],
        [
            ("bear", "Good! You play the drum, and we all run!", View(Place.Playground, 1.3f, -200, 50, Fox(-430, 1.3f, Pose.Drum), Friend("bear", 330, Pose.Run, 1.35f, NearFeet).FacingRight())),
            ("mouse", "Left, right, left, right! I like PE with music!", View(Place.Hills, 1.2f, 0, 50, Friend("bear", 660, Pose.Run, 1.1f, NearFeet).FacingRight(),
                Friend("rabbit", 210, Pose.Run, 1.1f, NearFeet).FacingRight(), Friend("mouse", -200, Pose.Run, 1.2f, NearFeet).FacingRight(), Fox(-640, 1.15f, Pose.Drum).FacingRight())),
        ],
        [
            ("pip", "There's the bell again. It's time for lunch! What do you have, Fox?",
                View(Place.SchoolYard, 1.3f, -100, 50, Post(60, 470, 300), Ringing(60, 330, 300), Friend("pip", -430, Pose.Eat, 1.35f, NearFeet, "🥪"), Fox(430, 1.3f, Pose.Hold, "lunch-box"))),
            ("fox", "Oh no! I have a paintbrush in my lunchbox!",
                View(Place.SchoolYard, 2, 200, 50, Fox(-400, 1.6f, Pose.Shoulders, foot: -560).Feels(Feeling.Surprised), Pic("🖌️", 420, 150, 430).Comes(.1f), Pic("lunch-box", 370, -190, 600))),
        ]);

    // Everybody works, and Fox has something else in his hands.
    public Node V2() => PhotoWall("pip", Place.Classroom, Words.Asking(
            ("music", "La, la, la! Everybody is singing. What do we have?"),
            ("art", "We need red, yellow and blue. What do we have?"),
            ("PE", "Run, jump, run! What do we have?"),
            ("maths", "One and two is three. What do we have?"),
            ("Chinese", "Mum, Dad and Grandpa speak it, too. What do we have?"),
            ("English", "Hello! How are you? What do we have?")),
        (View(Place.Theatre, 1.2f, 0, 50, Friend("rabbit", -330, Pose.PlayTheViolin, 1.35f, NearFeet), Friend("mouse", 130, Pose.Sing, 1.4f, NearFeet), Fox(600, 1.2f, Pose.Hold, "⚽")),
            "Boom, boom! Now Fox's ball is a drum.", View(Place.Theatre, 1.4f, 0, 50,
                Pic("⚽", -300, -240, 430).Wobbles(5, .1f).Wobbles(5, .9f), Fox(-300, .85f, Pose.Jump, foot: -60).Floating().Meant().Feels(Feeling.Laughs).Bobs(0, 60, .1f).Bobs(0, 60, .9f), Friend("rabbit", 560, Pose.Ears, 1.2f, -430).Feels(Feeling.Surprised))),
        (View(Place.Garden, 1.4f, 200, 50, Friend("panda", -260, Pose.Paint, 1.3f, NearFeet), Fox(500, 1.4f, Pose.Laugh).Behind(Oval(0, 0, 0, 0, "#3D9BFF"), .19f, .2f)),
            "Oh no! Now Panda is blue!", View(Place.Garden, 1.4f, 200, 50,
                Friend("panda", 330, Pose.Shrug, 1.3f, -430).Dressed("#3D9BFF", "#3D9BFF", null, "#3D9BFF", "#3D9BFF", "#3D9BFF").Behind(Oval(0, 0, 0, 0, "#3D9BFF"), .19f, .2f),
                Fox(-430, 1.3f, Pose.Hold, "🖌️").FacingRight().Feels(Feeling.Laughs))),
        (View(Place.Playground, 1.3f, 0, 50, Friend("bear", -330, Pose.Jump, 1.1f, -400), Fox(330, 1.2f, Pose.Cheer)),
            "Jump, Fox! But not with your violin!", View(Place.Playground, 1.4f, 0, 50,
                Fox(-260, 1.2f, Pose.Jump).Feels(Feeling.Surprised), Pic("🎻", 260, 460, 430).Moves(430, -260, .2f, .5f).Turns(200, .2f, .5f), Pic("💥", 430, -60, 330).Comes(.7f))),
        (View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.4f, -200, 50, Chalked("1+2=3", -30, 250, 1.15f), Table(-30, NearFeet, 860, 190, "#8FD3F5"), Pic("🍌", -330, -130, 260), Pic("🍌", 60, -130, 260), Pic("🍌", 270, -130, 260),
                Friend("owl", -710, Pose.Count, 1.15f, NearFeet), Fox(690, 1.1f, Pose.Beg).Feels(Feeling.Hungry)),
            "One and two is three. Where's the third banana?", View(new(Place.Kitchen) { Without = Furnishing.Table }, 1.6f, 200, 50,
                Chalked("1+2=3", -300, 250, 1.1f), Table(-300, NearFeet, 900, 190, "#8FD3F5"), Pic("🍌", -490, -90, 350), Pic("🍌", -120, -90, 350), Fox(560, 1.3f, Pose.Eat, "🍌").Feels(Feeling.Yummy))),
        (View(Place.LivingRoom, Mood.Evening, 1.3f, 100, 50, Chalked("中文", 60, 130, 1.5f), Pic("🏮", 640, 360, 230), Friend("mei", -560, Pose.Write, 1.3f, NearFeet), Fox(680, 1.15f, Pose.Think)),
            "You can't write with a spoon, Fox!", View(Place.LivingRoom, Mood.Evening, 1.4f, 100, 50,
                Chalked("中文", -80, 190, 1.5f), Fox(400, 1.3f, Pose.Hold, "🥄").Feels(Feeling.Surprised), Friend("mei", -600, Pose.Laugh, 1.15f, -430))),
        (Class(1.6f, 0, Chalked("ABC", -60, 190, 1.3f), Friend("jun", -660, Pose.Wave, 1.2f, NearFeet).FacingRight(), Fox(600, 1.15f, Pose.Wave)),
            "A, B, C, toot, toot! Sorry, teacher!", Class(1.5f, 0, Chalked("ABC", -60, 250, 1.2f),
                Friend("jun", -460, Pose.Ears, 1.3f, -430).Feels(Feeling.Surprised), Fox(330, 1.35f, Pose.PlayTheTrumpet), Pic("💨", -60, 130, 300).Comes(.4f))));

    // The door is closed, and that has its reason.
    public Node V3() => TalkInPictures(
        View(Place.Park, 1.4f, 0, 50, Friend("jun", -300, Pose.Eat, 1.4f, NearFeet, "🍦").Feels(Feeling.Yummy), Friend("mei", 300, Pose.Eat, 1.35f, NearFeet, "🍦").Feels(Feeling.Yummy)),
        ("jun worried", "Run, Mei! It's eight o'clock!",
            View(Place.Street, 1.2f, 0, 50, Box(-30, -80, 40, 640, 14, "#A9704A", "#8A5633"), Clock(8, 0, -30, 260, 360), Friend("jun", 330, Pose.Run, 1.35f, NearFeet).Feels(Feeling.Worried).FacingRight(), Friend("mei", -430, Pose.Eat, 1.3f, NearFeet, "🍦"))),
        ("mei", "What do we have now?", View(Place.Street, 1.7f, -200, 50, Friend("mei", 60, Pose.Eat, 1.8f, -640, "🍦").Feels(Feeling.Yummy))),
        ("jun worried", "Maths! And then we have PE!",
            View(Place.Playground, 1.4f, 200, 50, Friend("jun", -200, Pose.Count, 1.5f, -480).Feels(Feeling.Worried), Pic("💭", 500, 210, 760), Pic("🧮", 400, 260, 260), Pic("⚽", 640, 250, 200))),
        ("mei happy", "I like art.", View(Place.Street, 1.5f, 0, 50, Pic("chalk sun", 230, -250, 860).Floating(), Friend("mei", -330, Pose.Plant, 1.4f, NearFeet, "chalk").FacingRight())),
        ("jun", "We have art on Wednesday. Come on!", View(Place.Hills, 1.3f, -100, 50, Friend("jun", 300, Pose.Pull, 1.35f, NearFeet).AtIt().Feels(Feeling.Effort), Friend("mei", -200, Pose.Shoulders, 1.3f, NearFeet).Feels(Feeling.Surprised))),
        ("mei surprised", "Look! The door is closed.", View(Place.SchoolYard, 1.9f, 0, 50, Pic("sleeping-cat", 30, -270, 330), Friend("mei", -600, Pose.Point, 1.3f, NearFeet).FacingRight().Feels(Feeling.Surprised))),
        ("jun surprised", "Why is nobody here?",
            Class(1.2f, 0, Window(-260, 130, 760, 560, Landscape(Place.SchoolYard, 1.2f, 0, 40), Friend("jun", 0, Pose.Eyes, 1.3f, -560).Feels(Feeling.Surprised)), Friend("🐁", 430, Pose.Sleep, .8f, NearFeet), Pic("💤", 620, -130, 140))),
        ("mei laughs", "It's Sunday, Jun! On Sunday we have ice cream.", View(Place.Park, 1.3f, 200, 50, Friend("mei", -300, Pose.Eat, 1.4f, NearFeet, "🍦").Feels(Feeling.Yummy), Friend("jun", 400, Pose.Head, 1.4f, NearFeet).Feels(Feeling.Shy))));
}
