/*
 * Builds ten pictures with two questions each: the even number asks who it was, the odd one what
 * that friend did. A right face is laid by C8_L24_V8.ClickedRight, which goes straight on to the
 * second question; only a right deed goes through the base class. FacesThenWords reads questionNum
 * and the children of What in each frame and sets which cards and gaps are there. Problems, pages
 * and replies come from one table, so they have to stay in the same order.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>First faces lie there, and then words. What has happened then has the stage for itself.</summary>
public sealed class FacesThenWords : Component
{
    /// <summary>
    /// Faces and Words hold the cards with their homes, Who and What are the gaps. All four have to
    /// be set before the first frame with a question, since OnFrame uses them unchecked.
    /// </summary>
    public Node? Faces, Words, Who, What;

    protected override void OnFrame()
    {
        // Before the first question the number is below zero, and everything stays as V8 has built
        // it: faces there, words hidden.
        if (Node.Above<C8_L24_V8>() is not { questionNum: >= 0 } quiz) return;
        var happened = What!.Children.Any(answer => answer.Active);
        // Questions 0, 2, 4 … ask for a face. This has to come first, because Words and What are
        // worked out from Faces.Active.
        Faces!.Active = quiz.questionNum % 2 == 0;
        Words!.Active = !Faces.Active && !happened;
        // The number of the question plays no part here: the friend found first stays there during
        // the second question, which speaks only of "she" or "he". An active child of What takes
        // the friend away.
        Who!.Active = !happened;
        What.Active = !Faces.Active;
    }
}

public sealed partial class C8_L24
{
    /// <summary>
    /// Row 3 gives questions 6 and 7, and C8_L24_V8 gets back to the row with questionNum / 2. Who
    /// and Does have to be spelled just as in friends and deeds below, or no card would fit the
    /// question.
    /// </summary>
    public Node V8()
    {
        (Backdrop Where, Node Hint, Node[] Then, string Who, string Does, string First, string Second, string Reply)[] asked =
        [
            (new(Place.Snow, Mood.Evening), AsOne(Pic("snowdrift", 430, -400, 1000), Pic("snowdrift", 430, -320, 1000), Pic("snowdrift", 430, -250, 900), Pic("🌲", 760, 0, 560)),
                [Pic(Doing("mei", Pose.Ski), -260, -40, 800), Friend("🐧", 330, Pose.Clap, .9f), Fox(690, 1.1f)],
                "Mei", "learned", "There's snow on her plaits. Who's hiding here?", "First she fell over, and now she can ski.", "Mei learned to ski. The penguin learned to run away."),
            (new(Place.Farm, Mood.Evening), Pic("🎃", 430, -150, 640),
                [Pic("🚜", -690, -130, 480), Pic("🎃", -230, 110, 470), Pic("wooden-cart", -230, -160, 460), Friend("rabbit", 270, Pose.Hold, 1.25f, holds: "🏆").Feels(Feeling.Proud), Fox(690, 1.1f)],
                "Rabbit", "won", "She loves carrots. Who's behind the giant pumpkin?", "She came first, so she got the cup.", "Rabbit won, and her pumpkin went home by tractor."),
            (new(Place.Kitchen), Pic("📦", 430, -190, 460),
                [Friend("mouse", -190, Pose.Cheer, 1.2f, 30).Floating().Meant(), Pic("🫖", -190, -130, 760), Pic("🧀", 330, -240, 260), Fox(660, 1.15f)],
                "Mouse", "moved house", "Squeak! Who's in the box?", "She packed everything, and now her bed is somewhere else.", "Mouse moved house. Now she lives in a teapot."),
            (new(Place.Room), AsOne(
                    Box(430, 170, 520, 18, 9, "#C98E5C", "#8F5A36"), AsOne(SideBySide(2, 480).Select(x => Box(430 + x, -90, 18, 520, 9, "#C98E5C", "#8F5A36"))), Pic("👕", 430, 50, 260)),
                [Friend("jun", -240, Pose.Head, 1.4f), Friend("pip", 230, Pose.Cheer, 1.1f).PutsOn("👕"), Fox(640, 1.2f)],
                "Jun", "grew", "This is too small for him now. He has short black hair.", "What did he do all year?", "Jun grew, and the T-shirt is Pip's now."),
            (new(Place.Beach), Pic(Dyed("🏰", "#EBC883"), 430, -140, 660),
                [Friend("pip", -260, Pose.Wave, 1.35f).FacingRight(), Friend("🦀", 230, Pose.Cheer, 1.1f), Fox(690, 1.2f)],
                "Pip", "met a friend", "She has a beak and no teeth. Who's behind the sandcastle?", "A crab said hello, and they built it together.", "Pip met a friend, and he walked home sideways."),
            (new(Place.LivingRoom, Mood.Night), Pic("🎹", 430, -170, 620),
                [Pic(Doing("rabbit", Pose.PlayThePiano), -230, -20, 820), Friend("bear", 350, Pose.Ears, 1.1f), Fox(690, 1.1f, Pose.Ears)],
                "Rabbit", "learned", "She has two long ears. Who's behind the piano?", "She couldn't play. Now she can!", "Rabbit learned one song. The neighbours know it, too."),
            (new(Place.Party), Pic("🎂", 430, -150, 640),
                [Friend("pip", -260, Pose.Hold, 1.3f, holds: "🎂").Feels(Feeling.Proud), Friend("🐸", 260, Pose.Jump, 1.1f), Friend("🦘", 620, Pose.Cheer, .9f), Fox(-680, 1.1f)],
                "Pip", "won", "She's small and yellow. Who's behind the cake?", "Nobody jumped higher, so this was her prize.", "Pip won it. She jumped higher than the frog."),
            (new(Place.Library, Mood.Night), AsOne(Pic("📚", 190, -190, 430), Pic("📚", 680, -170, 470), Pic("📚", 430, -260, 330)),
                [Friend("mei", -180, Pose.Read, 1.4f), Pic("pillow", 270, -270, 330), Fox(660, 1.2f)],
                "Mei", "moved house", "She has black plaits and too many books. Who's here?", "Her room was too small, so what did she do?", "Mei moved house. Now she lives in the library."),
            (new(Place.Room), AsOne(Lamp(670, 170).Wobbles(14, .3f), Pic("💥", 500, 90, 200)),
                [Friend("mouse", -140, Pose.Head, 1.9f), Lamp(270, 330), Fox(660, 1.2f)],
                "Mouse", "grew", "Bang! Squeak! Who hit her head on the lamp?", "Last year she could walk under it. What happened?", "Mouse grew, so the lamp moved up."),
            (new(Place.Hills, Mood.Evening), AsOne(Friend("duck", 230, Pose.Wave, 1), Near("bush", 640, -270, 560)),
                [Pic(Doing("jun", Pose.ShakeHands, with: "duck"), -140, -20, 900), Fox(600, 1.2f)],
                "Jun", "met a friend", "Duck said \"Quack!\", and a boy said hello. Who was it?", "They didn't know each other. Now they do!", "Jun met a friend, and they had a lot to say."),
        ];
        // Five of each: the homes and the slices below count on the first five cards being friends
        // and the rest deeds. Whoever adds one has to change those fives as well.
        string[] friends = ["Mei", "Rabbit", "Mouse", "Jun", "Pip"], deeds = ["learned", "won", "moved house", "grew", "met a friend"];
        const float width = 440, height = 130, badge = 210;
        static Sprite Face(string who) => Doing(who.ToLowerInvariant(), Pose.Wave);
        var book = new SentenceBook(-385, -500);
        // Still empty here, because the signs in the second gap need this node before the pages
        // exist. It is filled afterwards and must stay the same node.
        Node pictures = AsOne();
        // The names "who" and "what" are the ones that the answers of the problems carry after the
        // comma.
        var who = Gapped("who", -130, -50, 620, 680, friends, who => Pic(Face(who), 0, 0, 640));
        var what = Gapped("what", 700, 290, 420, 140, deeds, deed => AsOne(new TellsOn { pictures = pictures },
            Pill("sign", 0, 0, 400, 120, Color.White, Text(deed, 62, 0, 0, 380, 100, weight: 800, color: Color.Green.Darker(.3f)))));
        // Two questions belong to each picture. What has happened fills it with the second answer.
        pictures.Add(new TurnsWithQuestions());
        foreach (var a in asked)
        {
            // Most hints are drawn around x = 430, beside the friend's gap. At 1.3 times the size
            // that becomes 559, which the shift by -559 brings back to the middle.
            var page = book.Picture(Page(a.Where, Until(AsOne(a.Hint).Sized(1.3f).At(-559, 110), AsOne(a.Then))));
            pictures.Add(Later(page));
            // Each row has two questions, so it needs two pages to keep page and question numbers
            // equal. The second is a node of its own, not the same one added twice.
            pictures.Add(Later(page.Copy()));
        }
        // Cards and their nodes are listed in the same order, friends before deeds. There is one
        // reply for each row, not for each question, since a right face brings none.
        var part = new C8_L24_V8
        {
            problems = [.. asked.SelectMany(a => new[] { Ask(a.First, $"{a.Who},who"), Ask(a.Second, $"{a.Does},what") })],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            dragItems = [.. friends.Select(f => new Card { _identifier = f, _sprite = FaceOf(f.ToLowerInvariant()) }), .. deeds.Select(d => new Card { _identifier = d })],
            dragItemList =
            [
                .. friends.Select(f => DragCard(f, badge, badge, FaceOf(f.ToLowerInvariant())).With(RightMark(badge, badge))),
                .. deeds.Select(d => DragCard(d, width, height, longest: 9).With(RightMark(width, height))),
            ],
        };
        PlacesFor(part, who, what);
        // Faces lie in two columns, at 610 and 835, and in rows 235 apart: the fifth, i = 4, lies
        // at 610 and -280. Deeds lie one below the other, from 132 down to -468, in steps of 150
        // for cards 130 high.
        Node[] homes = [.. part.dragItemList.Select((card, i) => i < 5 ? Home(card, 610 + i % 2 * 225, 190 - i / 2 * 235) : Home(card, 700, 132 - i % 5 * 150))];
        // Faces are on round badges.
        foreach (var shape in homes[..5].SelectMany(home => new[] { home, home[0]["back"] }).Select(piece => piece.Get<Shape>()!)) shape.Radius = badge / 2;
        // Cards and homes lie in one node, so that FacesThenWords can switch them together. Both
        // slices have to be cut at the same place, or cards would get the homes of others.
        Node faces = AsOne([FewAtOnce.Of(part.dragItemList[..5], homes[..5]), .. homes[..5]]), words = Later(AsOne([FewAtOnce.Of(part.dragItemList[5..], homes[5..]), .. homes[5..]]));
        return WithCounter(On(Place.Hills, Scene(part,
        [
            pictures,
            .. part.slotItemList,
            faces,
            words,
            AsOne(new FacesThenWords { Faces = faces, Words = words, Who = who, What = what }),
        ])), part, Page(Place.Garden, [new Confetti(), .. Row(Feeling.Happy, Feeling.Happy, Pose.Cheer)]));

        // The cord is placed from the lamp's own height, so it moves along with it: for 170 it is
        // at 590, and for 330, once Mouse has grown, at 750.
        static Node Lamp(float x, float y) => AsOne(Box(x, y + 420, 12, 600, 6, "#8A5E3C"), Furniture("hanging lamp", x, y, 2, "#FFB04A"));

        // Each answer waits hidden under its own text, which is also the _identifier of its card.
        // The look of each is made at once, not when it is needed. Only the gap for the deed has a
        // visible frame.
        static Node Gapped(string name, float x, float y, float width, float height, string[] answers, Func<string, Node> look) => Group(name, x, y, width, height,
        [
            new Shape { Color = name == "who" ? Color.Clear : Color.White, Radius = 50, Border = 8, BorderColor = name == "who" ? Color.Clear : Color.Yellow },
            Group("back", 0, 0, 0, 0),
            Group("face", 0, 0, 0, 0),
            .. answers.Select(answer => Later(answer, Group("", 0, 0, width, height, new PopUp(), look(answer)))),
        ]);
    }
}
