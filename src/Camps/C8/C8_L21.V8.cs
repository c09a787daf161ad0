/*
 * Asks for the missing "was", "were", "did" or "had" in ten sentences, each with a dim picture
 * before the answer and a livelier one after it. V8 keeps the questions as data and spreads them
 * over parallel lists in the part, all in the order of asked, so one index finds scene, problem,
 * clip and texts. Seen fits each picture into the book, by torchlight or without. The cards and
 * the single gap are built from words, and the local functions below supply furniture and figures
 * for the pictures.
 */
namespace Kestova.Camps;

// "Was" or "were", "did" or "had": whoever stands there begins to do it when the word is right.
public sealed partial class C8_L21
{
    /// <summary>
    /// Who and Does stand to the left and right of the gap, and Answer fills it: "Mei", was,
    /// "reading." The full stop is added later, so Does carries none. Reply is spoken in full and
    /// has to repeat the sentence itself.
    /// </summary>
    public Node V8()
    {
        (string Who, string Does, string Answer, string Reply, Node Before, Node After)[] asked =
        [
            ("Mei", "reading", "was", "Mei was reading in her tent.",
                Page(Evening(Place.Bedroom), Friend("mei", 0, Pose.Stand, 1.55f, Behind)),
                Page(Evening(Place.Bedroom),
                    Tent(),
                    Someone("mei", Pose.Read, x: 0))),
            ("Panda and I", "hiding", "were", "Panda and I were hiding behind the sofa.",
                Page(Evening(Place.Room), Friend("bear", -270, Pose.Hush, 1.3f, Behind), Friend("panda", 270, Pose.Hush, 1.3f, Behind)),
                Page(Evening(Place.Room), Friend("bear", -200, Pose.Stand, .82f, Behind), Friend("panda", 200, Pose.Stand, .82f, Behind), Near("sofa", 0, 10, 1000))),
            ("The clock", "not sleep", "did", "The clock did not sleep. It was singing all night long.",
                Page(Evening(Place.Bedroom), Pic("cuckoo-clock", -380, 170, 560).Floating(), Friend("dad", 260, Pose.SleepInBed, .9f, Behind)).Bare(),
                Page(Evening(Place.Bedroom),
                    Pic("cuckoo-clock", -340, 170, 700).Floating().Wobbles(8, .2f, .5f),
                    Pic("🎶", 10, 330, 230).Comes(.3f),
                    Friend("dad", 290, Pose.Ears, .95f, Behind).Wears(Clothes.Pyjamas).Feels(Feeling.Angry)).Bare()),
            ("Rabbit", "screaming", "was", "Rabbit was screaming. The spider only said hello.",
                Page(Evening(Place.Garden), Someone("rabbit", Pose.Stand, x: -260), Cord(Color.White, 6, new(260, 600), new(260, 260)), Friend("🕷️", 260, Pose.Stand, .8f, 60)),
                Page(Evening(Place.Garden), Someone("rabbit", Pose.Shout, x: -300).FacingRight(), Friend("🕷️", 270, Pose.Wave, 1.5f, Behind), Pic("❗", -10, 330, 220).Comes(.2f), Pic("❗", 480, 330, 220).Comes(.4f))),
            ("The moon", "looking in", "was", "The moon was looking in at the window.",
                Page(Evening(Place.Bedroom), Window(Pic("🌝", 330, -330, 460))).Bare(Furnishing.All | Furnishing.Window),
                Page(Evening(Place.Bedroom), Window(Pic("🌝", 330, -330, 460).Moves(0, 0, .1f, .8f))).Bare(Furnishing.All | Furnishing.Window)),
            ("Two cats", "dancing", "were", "Two cats were dancing on the table.",
                Page(Evening(Place.Kitchen), Table(), Friend("🐈", -260, Pose.Sit, 1.25f, 20), Friend("black cat", 260, Pose.Sit, 1.25f, 20)),
                Page(Evening(Place.Kitchen),
                    Table(),
                    Friend("🐈", -260, Pose.Jump, 1.1f, 0),
                    Friend("black cat", 260, Pose.Jump, 1.1f, 0),
                    Pic("🎶", -700, 330, 230).Comes(.3f))),
            ("We", "laughing", "were", "We were laughing at our new hats.",
                Page(Evening(Place.LivingRoom), Hatted(Pose.Stand)),
                Page(Evening(Place.LivingRoom), Hatted(Pose.Laugh))),
            ("My socks", "stars in them", "had", "My socks had stars in them. They were shining!",
                Page(Evening(Place.Garden), Line(), Pic("🧦", 0, 130, 600).Floating()),
                Page(Evening(Place.Garden),
                    Pic("soft light", 0, 150, 1100), Pic("soft light", 0, 150, 900),
                    Line(),
                    Pic("⭐", -85, 420, 250).Comes(.2f), Pic("⭐", 125, 360, 230).Comes(.4f),
                    Pic("🧦", 0, 130, 600).Floating(),
                    Pic("⭐", -430, 180, 170).Comes(.6f), Pic("⭐", 420, 60, 200).Comes(.8f))),
            ("Grandpa", "snoring", "was", "Grandpa was snoring, and Mouse was flying.",
                Page(Evening(Place.Library), Pic("armchair", -280, 40, 620), Friend("grandpa", -280, Pose.Sit, .95f, -130), Someone("mouse", Pose.Stand, x: 280)),
                Page(Evening(Place.Library),
                    Pic("armchair", -280, 40, 620),
                    Friend("grandpa", -280, Pose.Sit, .95f, -130).Feels(Feeling.Asleep),
                    Pic("💤", -20, 380, 200).Comes(.2f), Pic("💨", 70, 190, 260).Turned(180).Comes(.3f),
                    Friend("mouse", 200, Pose.Fly, 1.15f, Behind).Feels(Feeling.Surprised).Moves(330, -120, .3f, .6f))),
            ("The stars", "waiting", "were", "The stars were waiting for the cake.",
                Page(Place.Hills, Mood.Night, Stars(90)),
                // They have come down and sat at the table.
                Page(Place.Hills, Mood.Night,
                [
                    .. new[] { -340f, 0, 340 }.Select((x, i) => AsOne(Glowing("⭐", x, 190, 400), Eyes(x, 190, 70)).Hops(.3f + i * .2f)),
                    Table(), .. new[] { -340f, 0, 340 }.Select(x => Pic("🍽️", x, 50, 200)),
                ])),
        ];
        // Each Answer above has to be one of these, letter for letter. The order also gives each
        // card its index, and with it its first place.
        string[] words = ["was", "did", "were", "had"];
        const float width = SentenceBook.WordWidth, letters = 74;
        var book = SentenceBook.Whole;
        var (line, (at, height)) = (book.Line, book.Words(words.Length));
        // Both texts lean towards the gap in the middle: the subject ends at -465 + 285 = -180 and
        // the verb begins at 465 - 285 = 180, however long they are. They start empty, and the
        // part gets their labels together with the texts for each question.
        var (subject, verb) = (Text("", letters, -465, line, 570, align: Align.Right, weight: 800), Text("", letters, 465, line, 570, align: Align.Left, weight: 800));
        // An answer such as "was,gap" joins a card's identifier to the name of the slot, so
        // renaming either one means changing it here, too. Each scene holds the dim picture with
        // the finished one waiting inside it.
        var part = new C8_L21_V8
        {
            scenes = [.. asked.Select((a, i) => Later($"scene {i + 1}", AsOne(Seen(a.Before, byTorch: true), Later(Seen(a.After))).Fill()))],
            problems = [.. asked.Select(a => Ask($"{a.Who} … {a.Does}.", $"{a.Answer},gap"))],
            right_clip = Spoken(asked.Select(a => a.Reply)),
            questionSubject = subject.Get<Label>(),
            questionSubjectText = [.. asked.Select(a => a.Who)],
            questionVerb = verb.Get<Label>(),
            questionVerbText = [.. asked.Select(a => $"{a.Does}.")],
            dragItems = [.. words.Select(w => new Card { _identifier = w })],
            dragItemList = [.. words.Select(w => DragCard(w, width, height).With(RightMark(width, height)))],
        };
        // Has to run before the scene is put together, which takes part.slotItemList[0]. The
        // waiting children bear the words' own names, one for each possible answer.
        PlacesFor(part, Group("gap", 0, line, width, 104,
        [
            new Shape { Color = "#FFE9A8", Radius = 30, Border = 6, BorderColor = Color.Yellow },
            Group("back", 0, 0, 0, 0),
            Group("face", 0, 0, 0, 0),
            .. words.Select(w => Later(w,
                Group("", 0, 0, width, 104, new PopUp(), Text(w, letters, 0, 0, width - 30, weight: 800, color: Color.Green.Darker(.3f))))),
        ]));
        // Cards move on by (q + 1) / 2 places, in whole numbers: not at all for the first
        // question, then one place for two questions, two for the next two. "Was" therefore goes
        // through places 0, 1, 1, 2, 2, 3, 3, 0, 0, 1, the remainder bringing it back to the
        // start.
        return WithCounter(On(Place.Garden, Scene(part,
        [
            .. part.scenes,
            book.Paper(),
            subject,
            verb,
            part.slotItemList[0],
            // No word stays where it was right.
            .. part.dragItemList.Select((card, i) => Home(card, at[i].X, at[i].Y).With(new MovesWithQuestions { At = [.. asked.Select((_, q) => (Vector2?)at[(i + (q + 1) / 2) % at.Length])] })),
        ])).In(Mood.Night), part, Grows.Cake).Ends("bear", "Cake! I was looking for you!");

        // Who stands higher on other evenings comes near here.
        // Until the word is right, only Owl's torch shines.
        Node Seen(Node page, bool byTorch = false)
        {
            const float near = 1.1f;
            // Enlarges the figures but not the backdrop, which is left out of the group. The
            // offset keeps feet on the floor: a figure standing at Behind lands at Ground - near *
            // Behind + near * Behind, which is Ground for any near. ToArray copies the children
            // first, so that the list is not walked while the page changes.
            page.Add(Group("there", 0, Ground - near * Behind, 0, 0, [byTorch ? Candlelight(0, 130, 900) : null, .. page.Children.Where(c => c.Below<Backdrop>() is null).ToArray()]).Sized(near));
            var view = book.Picture(page);
            var picture = view.Children[0];
            var there = picture.AllBelow<Backdrop>().First();
            // Darkens the pane only where the backdrop still has its window; the moon's pages go
            // without and bring their own. The index puts it before the last child, so it does not
            // cover what is drawn last. For the garden and the hills BlackWindow gives an empty
            // node.
            if (!there.Without.HasFlag(Furnishing.Window)) picture.Add(BlackWindow(there.Place, 0, 0, 1), picture.Children.Count - 1);
            return view;
        }

        static Backdrop Evening(Place place) => new(place, place == Place.Garden ? Mood.Night : Mood.Evening);

        static IEnumerable<Node> Hatted(Pose pose) => new[] { ("mei", .78f), ("dad", .84f), ("bear", .84f), ("jun", .78f) }
            .Select((f, i) => Friend(f.Item1, -600 + i * 400, pose, f.Item2, Behind, wears: Bowl));

        // Made of her blanket, with a torch in it.
        static Node Tent() => AsOne(
        [
            Cut("M -430 0 C -440 -330 -300 -640 0 -690 C 300 -640 440 -330 430 0 Z", 40, "#F08DB8", "#B8457F").At(0, Behind - 20),
            .. new[] { (-350, 60), (-320, 250), (-200, 400), (200, 400), (320, 250), (350, 60) }.Select(at => Pic("⭐", at.Item1, at.Item2, 70)),
            Cut("M -280 0 C -280 -280 -170 -520 0 -540 C 170 -520 280 -280 280 0 Z", 30, "#FFF3C4", "#F7B65A").At(0, Behind - 20),
            Pic("soft light", 0, 120, 900),
        ]);

        // Where socks dry.
        static Node Line() => AsOne(Plank(-560, 120, 40, 620), Plank(560, 120, 40, 620), Flat("rope", 0, 400, 1120, 14, Color.White, 6), Flat("peg", -95, 405, 30, 80, "#C98E5C", 8), Flat("peg", 125, 345, 30, 80, "#C98E5C", 8));

        static Node Table() => AsOne(Flat("leg", -460, -80, 50, 190, "#A9683F", 12), Flat("leg", 460, -80, 50, 190, "#A9683F", 12), Flat("top", 0, 0, 1080, 56, "#C98E5C", 24));

        // The moon's first middle, -330, is below the lower edge at -290, so only its upper part
        // looks in until it moves to 0, 0. The bar comes last and stays in front of it.
        static Node Window(Node moon) => Kit.Window(0, 170, 840, 580, Stretched("scenery/night sky", 0, 0, 840, 580), moon, Flat("bar", 0, 0, 22, 600, Color.White, 0));

        // Scattered by remainders, so the sky is the same each time. Star 4 gets 1492 % 1240 - 720
        // = -468 across, 388 + 70 = 458 up, and a size of 117 when size is 90.
        static IEnumerable<Node> Stars(float size) => Enumerable.Range(0, 12).Select(i => Pic("⭐", i * 373 % 1240 - 720, i * 97 % 400 + 70, size + i % 3 * size * .3f));
    }
}
