/*
 * Builds a scene in which six friends each answer one question, all told by one table with a row
 * for each friend. A tap on a friend runs TappedSubject, which sets _currentQuizNo;
 * ComesWhenChosen sees the new number in its next frame and switches pages and deeds. A tapped
 * deed goes to TappedVerb, and after the right one the number goes back to -1, which hides the
 * page and the deeds again. The component only reads that number and leaves setting it to
 * C8_L24_V5.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>While somebody is chosen, their page fills the stage, with three deeds beside it.</summary>
public sealed class ComesWhenChosen : Component
{
    /// <summary>
    /// Both run in the order of the problems, so index i is the page and the right deed of friend
    /// i. OnFrame takes the length from Pages for both, so Deeds must not be shorter.
    /// </summary>
    public Node[] Pages = [], Deeds = [];

    /// <summary>
    /// Starts like _currentQuizNo at -1, so nothing is switched until the first tap. That is why V5
    /// has to wrap pages and deeds in Later.
    /// </summary>
    int chosen = -1;

    protected override void OnFrame()
    {
        // The part is looked for above this node, so the component has to lie inside the part's
        // scene.
        if (Node.Above<C8_L24_V5>() is not { } part) return;
        // Going on in every frame would hide the "right" mark again as soon as TappedRight has
        // shown it.
        if (part._currentQuizNo == chosen) return;
        chosen = part._currentQuizNo;
        for (var i = 0; i < Pages.Length; i++)
        {
            Pages[i].Active = i == chosen;
            // The right one lies at the top, in the middle or below.
            var at = (i - chosen + Pages.Length) % Pages.Length;
            // What was right for somebody else isn't yet for this one.
            Deeds[i]["right"].Hide();
            // Every second deed, counted round from the chosen one, makes three out of six. For
            // friend 2 these are deeds 2, 4 and 0, with at being 0, 2 and 4.
            Deeds[i].Active = chosen >= 0 && at % 2 == 0;
            // The row is 0, 1 or 2, at a height of 285, 29 or -227. For friend 2 the right deed
            // has (0 + 2) % 3 = 2 and lies below, deed 4 gets row 0 and deed 0 gets row 1. Hidden
            // deeds are moved too, which doesn't matter.
            Deeds[i].Position = new(735, 285 - (at / 2 + chosen) % 3 * 256);
        }
    }
}

public sealed partial class C8_L24
{
    /// <summary>
    /// The place in the table is the number of the friend, the problem, the page and the deed. Each
    /// deed may stand there only once, because TappedVerb compares names and would take both for
    /// right.
    /// </summary>
    public Node V5()
    {
        var book = new SentenceBook(-385, -500);
        (string Who, Sprite? Has, float Size, string Line, string Deed, string Right, string Wrong, Node Page)[] all =
        [
            ("rabbit", "🏆", .95f, "Why do you have a cup?", "won", "I won! The tortoise stopped to help a worm.", "It's a prize!",
                Page(Place.Park, Until(
                    Friend("rabbit", 0, Pose.Hold, 1.35f, holds: "🏆"),
                    Friend("rabbit", -430, Pose.Hold, 1.35f, holds: "🏆").Feels(Feeling.Proud),
                    Friend("🐢", 180, Pose.Bow, 1.2f).FacingRight(),
                    Pic("🪱", 590, -290, 210).Hops(.5f)))),
            ("mouse", null, 1.15f, "Why was your bed on a van?", "moved house", "I moved house. Now I live in a violin.", "She has a new door.",
                Page(Place.Street, Mood.Evening, Until(
                    AsOne(Pic("🛏️", 190, 270, 400), Pic("🚚", 160, -60, 860), Friend("mouse", -560, Pose.Shrug, 1.35f)),
                    AsOne(Pic("🎻", 160, 30, 900), Pic("🚪", -10, -150, 230)),
                    Friend("mouse", -420, Pose.Cheer, 1.4f)))),
            ("jun", "📏", .9f, "What happened to your trousers?", "grew", "They were fine. I grew!", "Look at his legs.",
                Page(Place.Room, Until(
                    AsOne(Pic(Grew, 0, 40, 860)),
                    Friend("jun", -60, Pose.Cheer, 1).Grows(1.4f, .3f, .8f),
                    Friend("pip", 560, Pose.PointUp, .9f).Feels(Feeling.Surprised)))),
            ("pip", null, 1, "When did you meet Snail?", "met", "We met on a bridge. She was there first!", "She has a new friend.",
                Page(Place.Hills, Mood.Evening, Until(
                    AsOne(Friend("pip", -260, Pose.Wave, 1.3f).FacingRight(), Friend("snail", 330, size: 1.6f)),
                    Friend("snail", 170, size: 1.1f, y: -70).Meant(),
                    Friend("pip", -420, Pose.Run, .95f, -100).FacingRight().Meant().Moves(-200, -90, .2f, .9f),
                    Pic("scenery/stone bridge", 0, -190, 1000)))),
            ("panda", "⛸️", .95f, "Who taught you to skate?", "learned", "I learned from you, Owl. Stopping comes next week.", "He couldn't do it before.",
                Page(Place.Snow, Until(
                    AsOne(Friend("panda", -240, Pose.Hold, 1.3f, holds: "⛸️"), Friend("owl", 380, Pose.Skate, 1.2f)),
                    Friend("owl", -460, Pose.Shout, 1.2f).FacingRight(),
                    Friend("panda", -100, Pose.Skate, 1.3f).Moves(330, Ground, .2f, 1).Does(Pose.Cry, at: 1.4f)))),
            ("fox", "📷", .95f, "Why are your eyes so big?", "practised", "I practised! I can stare for a whole minute.", "He did it every day.",
                Page(Place.Room, Mood.Night, Until(
                    AsOne(Friend("fox", -240, Pose.Stand, 1.35f).Feels(Feeling.Surprised), Pic("🪞", 420, 20, 640)),
                    // He doesn't blink once.
                    Friend("fox", -60, Pose.Stand, 1.5f).Feels(Feeling.Surprised),
                    Pic("⏰", 520, -120, 420).Wobbles(8, .3f).Wobbles(8, 1).Wobbles(8, 1.7f)))),
        ];
        // PlayAudio stops a question after four seconds, so a longer line would be cut off. The
        // replies get the length of their clips. The wrong reply is only heard, and the question
        // stays written there.
        var part = new C8_L24_V5
        {
            problems =
            [
                .. all.Select(a => new C8_L24_V5_Problem
                {
                    _questionText = a.Line,
                    _questionAudio = Spoken(a.Line, "owl"),
                    _answer = a.Deed,
                    _rightText = a.Right,
                    _rightAudio = Spoken(a.Right, a.Who),
                    _wrongAudio = Spoken(a.Wrong, "owl"),
                }),
            ],
        };
        const float width = 390, height = 190;
        Node[] pages = [.. all.Select(a => Later(book.Picture(a.Page)))];
        // The right marks of the deeds need this node, so it is made before them.
        var seen = AsOne(pages);
        Node[] stand = [.. all.Select(a => Friend(a.Who, 0, a.Has is null ? Pose.Wave : Pose.Hold, a.Size, -350, a.Has))];
        // The height of 0 is only for now, as ComesWhenChosen sets it. Its steps of 256 leave 66
        // between deeds that are 190 high.
        Node[] deeds =
        [
            .. all.Select((a, i) => Later(Panel(a.Deed, 735, 0, width, height, Color.White,
                RightMark(width, height).With(AsOne(new TellsOn { pictures = seen })),
                Text(a.Deed, 66, 0, 0, width - 30, height - 30, weight: 800),
                WrongSign(110)).Calls(part.TappedVerb))),
        ];
        // The friends are named "0" to "5" because TappedSubject and PlayContent read the name as
        // a number.
        return On(Place.Playground, Scene(part,
        [
            Landscape(Place.Playground, 1.3f, 0, 60),
            // They wait in a row for the photo.
            .. all.Zip(SideBySide(all.Length, 305), (a, x) => x).Select((x, i) => Group($"{i}", x, 60, 300, 760,
                new Shape { Color = Color.Clear },
                Later("selected", AsOne()),
                stand[i])
                .Calls(part.TappedSubject)),
            seen,
            AsOne(new ComesWhenChosen { Pages = pages, Deeds = deeds }),
            .. deeds,
        ]));
    }
}
