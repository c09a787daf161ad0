/*
 * Holds the lesson's shared data and its first four activities: a story, a song, a photo wall and
 * a game about who gives what to whom. Places and Hosts have eight entries, in step with V1 to V8.
 * The words and picture constants are used by the activities, so a change to them shows in several
 * places. V1 to V3 only describe pages and hand them on, while V4 fills a part object step by step
 * before it builds its scene. The story leaves the candle burning, and the sneeze comes only at
 * the end of V8.
 */
namespace Kestova.Camps;

/// <summary>Panda's candle burns and burns. Whoever blows, something else flies away, until Mouse has to sneeze.</summary>
public sealed partial class C4_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Happy birthday, Panda!", "🎂");

    /// <summary>
    /// One for each activity, by position: the fifth is the shop where V5 plays, the sixth the
    /// garden of V6. If an activity moves to another place, change both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Party,
        Place.Party,
        Place.Party,
        Place.Party,
        Place.Shop,
        Place.Garden,
        Place.LivingRoom,
        Place.Party,
    ];

    /// <summary>
    /// In step with Places. The third is Mei, who leads the photo wall in V3, and the sixth is the
    /// rabbit, who asks in V6.
    /// </summary>
    public override string[] Hosts => ["panda", "pip", "mei", "pip", "fox", "rabbit", "panda", "panda"];

    /// <summary>
    /// Being constants, they can be used from static methods such as InUse as well as in the word
    /// list, so a word keeps the same picture wherever one of these is used.
    /// </summary>
    const string Present = "🎁", Candle = "🕯️", Card = "💌", Balloon = "🎈";

    /// <summary>
    /// The order counts, because V3 passes this list together with five pairs of pictures that
    /// follow it: birthday, present, candle, card, balloon. Each entry has the word, its picture, a
    /// sentence, and a question that avoids the word itself or asks for it.
    /// </summary>
    public override Word[] Words =>
    [
        new("birthday", "birthday child", "Today is Panda's birthday.", "There's a cake for Panda! What day is it?"),
        new("present", Present, "This present is for you.", "It's a big box. What can you open?"),
        new("candle", Candle, "Blow out the candle!", "What can you blow out?"),
        new("card", Card, "Pip is giving Panda a card.", "What can you read?"),
        new("balloon", Balloon, "The balloon is red.", "What can fly up to the sky?"),
    ];

    /// <summary>
    /// Both are also the sentences of "present" and "card" in Words, letter for letter. Change one
    /// and the other has to follow.
    /// </summary>
    public override Phrase[] Phrases => ["This present is for you.", "Pip is giving Panda a card."];

    public override Phrase[] Tale => ["Panda wants to blow out his candle.", "His friends blow, too, and everything flies away. The candle doesn't go out.", "Then Mouse says achoo!"];

    /// <summary>
    /// The pages come in three groups and are told in this order; Mouse's sneeze is held back on
    /// the last one. The third number of ByCandle stays close to the cake's x, as with 230 and 230
    /// or 360 and 420, so move them together. A plain Wind blows to the right and a mirrored one to
    /// the left: Bear blows from 380 towards a cake at -430, so his is mirrored.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("pip happy", "Happy birthday, Panda! Here is your cake.", ByCandle(1.2f, 0, 230, -40,
                Cake(230, -430, 620), Birthday(-500, Pose.Mouth, 1.35f), Friend("pip", 760, Pose.Point, 1.15f, NearFeet))),
            ("panda happy", "What a big candle! I can blow it out.", ByCandle(1.7f, 200, 360, 0,
                Cake(420, -520, 800), Blows("panda", -400, 1.9f, -720), Wind(30, 60, 260).Comes(.6f))),
        ],
        [
            ("pip scared", "Oh no! My card is flying away!", ByCandle(1.3f, 0, -420, 0,
                Cake(-420, -430, 560), Pic(Card, -60, 60, 260).Moves(180, 330, .1f, 1).Turns(-25, .1f, 1), Friend("pip", 480, Pose.Jump, 1.3f, NearFeet).Feels(Feeling.Scared), Wind(-80, 230, 300))),
            ("bear", "Panda, let me help you. One, two, three!", ByCandle(1.5f, -200, -330, 0,
                Cake(-430, -470, 640), Blows("bear", 380, 1.75f, -600), Wind(40, 110, 260).Mirrored().Comes(.5f))),
            ("mouse scared", "Help! My balloon is flying, and I'm flying, too!", View(Place.Street, Mood.Night, 1.4f, -100, -200,
                AsOne(Pic(Balloon, 330, 270, 480), Friend("mouse", 240, Pose.PointUp, 1.3f, -300).Meant().Feels(Feeling.Scared)).Bobs(40, 50, .2f, .7f), Friend("bear", -560, Pose.PointUp, 1.4f, -560).Looks(8, -8))),
        ],
        [
            ("fox happy", "Here is my present! Elephant can blow out the candle.", ByCandle(1.3f, 100, -620, 0,
                Cake(-640, -430, 480), Friend("🐘", 180, Pose.Water, 1.9f, NearFeet), Pic("🎀", 90, 275, 210), Wind(-330, 60, 300).Mirrored().Comes(.5f), Friend("fox", 780, Pose.Clap, 1.1f, NearFeet))),
            ("panda surprised", "The cake is in the garden. But the candle is still burning!", View(Place.Garden, Mood.Night, 1.3f, 100, 40,
                Pic("soft light", 200, 0, 1500), Cake(200, -430, 620), Pic("tufts", 200, -430, 700), Birthday(-500, Pose.Head, 1.35f).Feels(Feeling.Surprised))),
            ("mouse", "There's something in my nose. A … a … no!", ByCandle(1.9f, 0, 430, 0,
                Cake(520, -560, 760), Friend("mouse", -240, Pose.Nose, 2.3f, -650).Feels(Feeling.Tired))),
        ]);

    /// <summary>
    /// Each sung line has its own picture, and the lines rhyme in pairs, so they can't be reordered
    /// singly. The parcel must stay blue, because the third line says so. Moods can be joined with
    /// |, as for an evening with snow.
    /// </summary>
    public Node V2() => Song("pip", "balloons",
        ("Panda, Panda, it's your day!", ByCandle(1.2f, 0, 0, 0, Cake(0, -440, 600), Birthday(-540, Pose.Dance, 1.2f), Friend("pip", 560, Pose.Sing, 1.3f, NearFeet))),
        ("Blow the candle out, hooray!", ByCandle(1.6f, 200, 430, 0,
            Cake(480, -500, 720), Blows("fox", -680, 1.35f), Blows("bear", -310, 1.45f, -520), Wind(90, 120, 300).Comes(.3f), Pic("paper-crown", 180, 330, 230).Moves(60, 420, .3f, 1).Turns(40, .3f, 1))),
        ("Here's a present, big and blue!", View(Place.Street, Mood.Evening | Mood.Snow, 1.2f, 100, 40,
            Parcel("#3F8BE0", 60, -440, 780), Friend("fox", -480, Pose.Push, 1.3f, NearFeet).AtIt(), Birthday(700, Pose.Clap, 1.2f))),
        ("Here's a birthday hug for you!", View(Place.Hills, Mood.Night, 1.4f, -100, 40,
            Pic("🌕", 470, 210, 520), Together("bear", Pose.Hug, "panda", size: 1.45f, y: NearFeet), Friend("mouse", 560, Pose.Promise, 1.05f, NearFeet).Feels(Feeling.Happy))));

    /// <summary>
    /// Each entry is a first picture, the line that goes with the surprise, and the surprise. Mouse
    /// is listed before the cake and so hides behind it until he rises from -250 to 0. Moves on a
    /// picture names the place it goes to. The parcel is wrapped in AsOne, which starts at 0, 0, so
    /// Moves(0, 900) lifts it straight up from 360; without the wrapper it would be sent to x 0.
    /// </summary>
    public Node V3() => PhotoWall("mei", Place.Party, Words,
        (ByCandle(1.3f, 0, 200, 0, Cake(230, -440, 560), Birthday(-330, Pose.Dance, 1.3f), Friend("pip", 700, Pose.Clap, 1.1f, NearFeet)),
            "Surprise! There's a mouse in Panda's cake!", View(Place.Party, Mood.Evening, 1.4f, 0, 40,
                Birthday(-560, Pose.Head, 1.2f).FacingRight().Feels(Feeling.Surprised), Friend("mouse", 260, Pose.Cheer, 1, -250).Meant().Moves(260, 0, .3f, .5f), Pic("🎂", 260, -140, 820), new Confetti())),
        // Only feet can be seen under it.
        (View(Place.Garden, 1.4f, -200, 40, Birthday(-520, Pose.Cheer), Friend("mouse", 270, Pose.Walk, 1, -440).FacingRight(), Parcel("#F0524B", 270, -330, 760)),
            "It's Mouse! Mouse is Panda's present!", View(Place.Garden, Mood.Evening, 1.4f, -200, 40,
                Birthday(-420, Pose.Clap, 1.25f).FacingRight().Feels(Feeling.Laughs), AsOne(Parcel("#F0524B", 360, -330, 760)).Moves(0, 900, .3f, .8f), Friend("mouse", 360, Pose.Cheer, 1.25f, -440, wears: "🎀"))),
        (ByCandle(1.4f, -200, -400, 0, Cake(-400, -470, 680), Box(330, -260, 400, 400, 24, "#D9A06B", "#A9704A"), Blows("mouse", 330, 1.35f, -60), Wind(-20, 230, 260).Mirrored().Comes(.4f)),
            "Help! Bear is blowing, and the cake is flying away!", View(Place.Garden, Mood.Night, 1.4f, 200, 40,
                Blows("bear", -480, 1.4f), Wind(-90, 110, 330).Comes(.2f), AsOne(Cake(0, -200, 460)).At(200, -150).Moves(380, 60, .3f, 1).Turns(18, .3f, 1))),
        (View(Place.Street, 1.4f, 0, 40, Friend("pip", -420, Pose.Hold, 1.35f, NearFeet, Card), Birthday(420, Pose.Beg, 1.25f)),
            "Hop! There's a frog in the card!", View(Place.Street, Mood.Evening, 1.4f, 0, 40,
                Birthday(-560, Pose.Head, 1.2f).FacingRight().Feels(Feeling.Surprised), Friend("🐸", 280, Pose.Jump, .85f, -260).Meant().Moves(280, -90, .3f, .4f), Pic(Card, 280, -190, 700))),
        (View(Place.Hills, 1.2f, 0, -60, Pic(Balloon, 60, 190, 640), Friend("mouse", -40, Pose.PointUp, 1, -420).FacingRight().Feels(Feeling.Surprised).Moves(-40, -330, .4f, 1).Meant(), Birthday(-640, Pose.Point, .9f)),
            "Bye-bye! Mouse is in the sky now.", View(Place.Mountains, Mood.Evening, 1.5f, 0, -230,
                Near("cloud", 0, -400, 1700), AsOne(Pic(Balloon, 60, 200, 560), Friend("mouse", -30, Pose.PointUp, 1, -390).Meant().Feels(Feeling.Laughs)).Bobs(0, 50, .3f, .8f),
                Near("cloud", -700, -360, 900), Near("cloud", 700, -360, 900), Friend("🐦", 640, Pose.Fly, .8f, 60))));

    /// <summary>
    /// The size is a factor that is multiplied by 1.4 when the friend is drawn, so Pip gets 1.4 and
    /// Panda 1.12. Each gift must be the one its owner gives in the spoken lines.
    /// </summary>
    public Node V4()
    {
        (string Who, Sprite Gift, float Size)[] friends =
        [
            ("pip", "🎂", 1),
            ("mouse", Balloon, 1.1f),
            ("panda", "🍰", .8f),
            ("fox", Present, .85f),
            ("rabbit", Card, .9f),
        ];
        // Each answer names the giver first and then the taker, by the names in friends:
        // "fox,rabbit" goes with Fox giving Rabbit a present.
        var part = new C4_L06_V4
        {
            introSectionCount = 1,
            answerList = ["pip,panda", "mouse,panda", "fox,rabbit", "panda,mouse", "rabbit,fox"],
        };
        // Two lines go with the example and five with the answers, in the same order, so the third
        // line belongs to "pip,panda". A new answer needs its line at the matching place.
        Tell(part,
            ("pip", "Look! Fox is giving Bear a balloon."),
            ("pip", "It's from Fox, and it's for Bear."),
            ("mei", "Now tap the two friends: Pip is giving Panda the cake!"),
            ("pip", "Mouse is giving Panda a balloon."),
            ("pip", "Fox is giving Rabbit a present."),
            ("pip", "Panda is giving Mouse a piece of cake."),
            ("pip", "Rabbit is giving Fox a card."));
        // Two pictures for the two example lines; the second is held back by Later. Bear and the
        // balloon both rise by 80 with the same start and length, .2 and 1.4, so the balloon stays
        // in his hand. Change one and the other must follow.
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height,
            View(Place.Party, Mood.Evening, 1.3f, 0, 40, Friend("fox", -360, Pose.Hold, 1.35f, NearFeet, Balloon), Friend("bear", 360, Pose.Beg, 1.35f, NearFeet)),
            Later(View(Place.Hills, Mood.Evening, 1.3f, 0, -60, Friend("fox", -520, Pose.Wave, 1.2f, NearFeet).Looks(0, -8),
                Friend("bear", 230, Pose.PointUp, 1, -390).Moves(230, -310, .2f, 1.4f).Feels(Feeling.Surprised).Meant(),
                Pic(Balloon, 160, 260, 360).Moves(160, 340, .2f, 1.4f))));
        // The second child holds what somebody can give.
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height,
            Group("friends", 0, 0, World.Width, World.Height, friends.Select(f => Group(f.Who, 0, -190, 500, 740,
                new Shape { Color = Color.Clear },
                Group("friend", 0, -230, 0, 0, Friend(f.Who, 0, Pose.Hold, f.Size * 1.4f, 0, f.Gift, f.Who == "panda" ? "paper-crown" : null)),
                Group("gift", 0, 0, 260, 260, Later("obj", Group("", 0, 0, 260, 260, Pic(f.Gift, 0, 0, 260)))),
                Later(Group("right", 0, 100, 500, 480, new Sparkling())),
                WrongSign(180)).Calls(part.buttonCallBack)))));
        // Whoever has just got something is there for one more present.
        Node[] rooms = [.. new Backdrop[] { new(Place.Party, Mood.Evening), new(Place.Garden), new(Place.LivingRoom, Mood.Night), new(Place.Kitchen, Mood.Evening), new(Place.Street, Mood.Snow) }.Select(room => Later(Landscape(room, 1.25f, 0, 40)))];
        // part.excerciseTrans must be filled by now, because the friends are taken from its
        // "friends" group. Each entry of there lists three guests for one question and must hold
        // both names of its answer: "pip,panda,mouse" covers "pip,panda", with Mouse as the one
        // too many.
        return Scene(part, AsOne([new C4_L06_V4_Guests
        {
            // The same nodes are also spread into the AsOne around this object, so it works on
            // rooms that are really on the stage. There are five, one for each answer.
            rooms = rooms,
            part = part,
            friends = [.. part.excerciseTrans["friends"].Children],
            there = ["pip,panda,mouse", "mouse,fox,panda", "panda,rabbit,fox", "panda,rabbit,mouse", "fox,mouse,rabbit"],
        }, .. rooms]), part.introTrans, part.excerciseTrans);
    }
}
