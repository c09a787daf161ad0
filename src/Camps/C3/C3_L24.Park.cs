/*
 * Builds V2, in which eight friends first tell what they can do and the player then finds the
 * thing each question asks for. The things table feeds both halves: its scenes and told lines make
 * the intro, its asked lines and names make the quiz. The quiz shows one park with eight pictures
 * to choose from, and each has a small act of its own. A name in the table must be the same as the
 * first argument of a Playing call, since answers and cards are matched through it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What the friends can do at the end of the camp: they do it, and it gets out of hand.
public sealed partial class C3_L24
{
    /// <summary>
    /// The camera's height is the same for all park scenes; zoom and x choose the part that is
    /// seen.
    /// </summary>
    static Node InThePark(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(new(Place.Park, hour), zoom, x, 40, there);

    /// <summary>
    /// A new thing needs three changes: a row in things, its index in asked and a Playing call with
    /// the same name.
    /// </summary>
    public Node V2()
    {
        (string Name, string Who, string Told, string Asked, Node Seen)[] things =
        [
            ("bike", "jun", "I can ride a bike!", "You can ride it. What is it?", InThePark(1.4f, 200, Mood.Day,
                Friend("jun", 130, Pose.RideABike, 1.2f, -390).FacingRight().Feels(Feeling.Proud),
                Friend("🐥", -330, Pose.Run, .7f, -390).FacingRight(),
                Friend("🐥", -560, Pose.Run, .6f, -380).FacingRight(),
                Friend("🐥", -760, Pose.Run, .5f, -370).FacingRight())),
            ("swim", "fox", "I can swim!", "Splash! Fox is in it. What can he do?", View(new(Place.River), 1.5f, 0, -60,
                Stretched("scenery/sea", 0, -330, 1960, 560),
                Friend("fox", 180, Pose.Swim, 1.45f, -260).Floating().Moves(-60, -260, .1f, 2.4f),
                Friend("🦆", 330, Pose.Sit, .55f, 130).Floating().Moves(90, 130, .1f, 2.4f))),
            ("book", "owl", "And I can read!", "You can read it. What is it?", InThePark(1.6f, -300, Mood.Night,
                Pic("soft light", 60, -60, 1300).Floating(),
                Friend("owl", 60, Pose.Read, 1.35f, -330),
                Friend("🐁", -480, Pose.Sit, 1, -400).FacingRight(),
                Friend("🦔", 560, Pose.Sit, .9f, -400))),
            // It takes her along.
            ("kite", "pip", "My kite can fly.", "It can fly, and you hold it. What is it?", View(new(Place.Hills), 1.5f, 0, -260,
                AsOne(
                    Cord(Color.White, 8, new(-250, 70), new(-60, 130), new(250, 230)),
                    Pic("🪁", 330, 230, 520).Floating(),
                    Friend("pip", -330, Pose.PointUp, 1, -330).FacingRight().Floating().Feels(Feeling.Surprised)).Moves(60, 30, .2f, 2))),
            ("drum", "bear", "I can play the drum. Boom!", "Boom, boom! What is it?", InThePark(1.5f, 300, Mood.Evening,
                Friend("bear", 0, Pose.Drum, 1.3f, -400),
                Friend("🐁", -520, Pose.Jump, 1, -390).Floating().Bobs(0, 130, .2f).Bobs(0, 130, 1),
                Friend("owl", 620, Pose.Ears, .95f, -340).Feels(Feeling.Scared))),
            ("tree", "panda", "I can climb a tree.", "It's tall and green. You can climb it.", InThePark(1.4f, -200, Mood.Day,
                Near("oak", 60, 60, 1200),
                Friend("panda", 60, Pose.Climb, 1, -420).Floating().Moves(60, -270, .2f, 2.4f),
                Friend("🐿️", 480, Pose.Cheer, .8f, 130).Floating())),
            ("ball", "rabbit", "I can kick a ball.", "You can kick it. What is it?", InThePark(1.5f, 100, Mood.Evening,
                Pic("🥅", -430, -60, 800).Floating(),
                Friend("panda", -430, Pose.Fall, .9f, -330).AtIt().Feels(Feeling.Surprised),
                Pic("⚽", 300, -300, 200).Floating().Moves(-330, -60, .5f, .5f).Turns(400, .5f, .5f),
                Friend("rabbit", 530, Pose.Kick, 1.15f, -400))),
            ("ice cream", "fox", "And we can all lick ice cream!", "It's cold, and you lick it. Yum!", InThePark(1.7f, 0, Mood.Evening,
                Friend("owl", -160, Pose.Hold, 1, -200, "🍦").Feels(Feeling.Yummy),
                Friend("rabbit", 280, Pose.Hold, 1, -230, "🍦").Feels(Feeling.Yummy),
                Friend("fox", -520, Pose.Hold, 1.25f, -430, "🍦").Feels(Feeling.Yummy).WithMoustache(),
                Friend("bear", 620, Pose.Hold, 1.25f, -430, "🍦").Feels(Feeling.Yummy).WithMoustache("#FFC3D9"))),
        ];
        // Indexes into things. Each of 0 to 7 must appear once, or a thing is asked twice or not
        // at all. The order starts with ball, kite and bike, so it isn't the order in which they
        // were told.
        int[] asked = [6, 3, 0, 7, 2, 4, 1, 5];
        var part = new C3_L24_V2();
        // Eight told lines, then eight asked ones, 16 in all. Only the asked ones carry an answer,
        // which is the thing's name.
        part.problems =
        [
            .. things.Select(t =>
            {
                var line = Ask(t.Told);
                // Spoken in the voice of the friend whose skill it is, as the line says "I".
                line._questionAudio = Spoken(t.Told, t.Who);
                return line;
            }),
            .. asked.Select(i => Ask(things[i].Asked, things[i].Name)),
        ];
        // One child for each told line, in the same order. The first is visible from the start and
        // the others are kept back.
        part.introObj = new Node("told") { With = { things.Select((t, i) => i == 0 ? t.Seen : Later(t.Seen)) } }.Fill();
        // They wait in the park for their friends.
        part.cardTransList =
        [
            Playing("tree", 730, 130, 420, 640, Near("oak", 730, 110, 760),
                Near("oak", 730, 110, 760),
                Friend("panda", 730, Pose.Climb, .6f, -190).Floating().Moves(730, -60, .1f, 1.5f)),
            Playing("kite", "🪁",
                -90, 320, 270,
                kite => kite.Floating().Turns(-30, 0, .4f).Moves(200, 350, 0, .6f).Moves(-90, 320, .8f, .6f).Turns(0, .8f, .4f)),
            Playing("swim", 230, -40, 460, 230, Friend("fox", 230, Pose.Swim, .68f, -110).Floating(),
                Friend("fox", 230, Pose.Swim, .68f, -110).Floating().Moves(20, -110, 0, .7f).Moves(230, -110, .9f, .7f),
                Friend("🦆", 500, Pose.Cheer, .4f, -110).Floating().Comes(.2f)),
            Playing("book", -370, 20, 240, 210, Pic("📖", -370, 20, 240).Floating(),
                Friend("owl", -370, Pose.Read, .75f, -130).Floating()),
            Playing("bike", -400, -240, 340, 250, Pic("🚲", -400, -240, 340),
                Friend("jun", -400, Pose.RideABike, .75f, -370).FacingRight().Moves(-310, -370, .1f, 1.3f)),
            Playing("ball", "⚽",
                -80, -290, 210,
                ball => ball.Moves(260, 170, 0, .5f).Turns(360, 0, 1).Moves(-80, -290, .6f, .5f)),
            Playing("drum", 220, -250, 260, 230, Pic("🥁", 220, -250, 260),
                Friend("bear", 220, Pose.Drum, .75f, -370)),
            Playing("ice cream", 520, -240, 230, 280, Pic("🍦", 520, -240, 290),
                Friend("rabbit", 520, Pose.Hold, .8f, -370, "🍦").Feels(Feeling.Yummy)),
        ];
        // Identifiers are read from the finished nodes, so the cards keep the order of
        // cardTransList. That order differs from things and asked, so a card is found by its name
        // and not by an index from those lists.
        part.cards = [.. part.cardTransList.Select(thing => new Card { _identifier = thing.Name })];
        // The landscape, pond and bench come first, so that the things lie in front of them. Among
        // the things the tree is first and thus furthest back. Kite and ball use the form of
        // Playing that moves the picture itself; their last move goes back to where they began,
        // (-90, 320) and (-80, -290), so they end at their own place. The other things give a
        // still picture and the figures that act.
        part.quizObj = Later(new Node("asked")
        {
            With =
            {
                Landscape(new(Place.Park), 1.5f, -50, 230),
                Near("pond", 240, -120, 1060),
                Near("bench", -370, -90, 460),
                Host(Pose.Wave),
                part.cardTransList,
            },
        }.Fill());
        // The intro and the quiz are both in the scene from the start; the quiz was wrapped in
        // Later above, so it doesn't cover the intro.
        return On(Place.Park, Scene(part, part.introObj, part.quizObj));
    }
}
