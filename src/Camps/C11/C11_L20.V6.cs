/*
 * Builds a quiz of seven sentences that each lack one word, then rearranges it so that the child
 * chooses among large pictures. V6 first lets MissingWords.Ask make the whole quiz, with a
 * function per question that draws the scene before and after the word is found. Only then can it
 * move the gaps, homes and cards, since it looks them up by name in the finished tree. The array
 * of places and the list of questions are matched by index, so they have to keep the same order
 * and length.
 */
namespace Kestova.Camps;

// Bear wants pancakes, and with each word Owl gets one page further.
public sealed partial class C11_L20
{
    public Node V6()
    {
        // On the same measure as the words, which belong to what is seen.
        static IEnumerable<IPiece?> Seen(params IEnumerable<IPiece?> there) => [new Node("seen") { Position = new(0, 49), Scale = new(1 / .92f), With = { there } }];
        // The feet stand at -385 here, so a scene gives just the place across and the size.
        // Whoever stands at another height calls Friend directly, as the owl on the laptop does.
        static Node Stands(string who, float x, Pose pose, Sprite? holds = null, float size = 1.1f) => Friend(who, x, pose, size, -385, holds);
        // Each pancake lies .36 of its size above the last and comes .2 later, so the pile grows
        // from below. With a size of 290 from -80, four lie at about -80, 24, 129 and 233.
        static Node Stack(float x, float y, int count, float size) => AsOne(Enumerable.Range(0, count).Select(i => Pic("🥞", x, y + i * size * .36f, size).Floating().Comes(.1f + i * .2f)));
        // Three centres, one Step apart: around 320 they are -54, 320 and 694.
        static Vector2[] Row(float x, float y) => [new(x - Step, y), new(x, y), new(x + Step, y)];

        // Where the word is missing, and where the three pictures are.
        (Vector2 Gap, Vector2[] Words)[] places =
        [
            (new(320, 395), Row(320, 90)), (new(-320, 395), Row(-320, 60)), (new(60, 350), [new(785, 293), new(785, 20), new(785, -253)]), (new(-320, 395), Row(-320, 90)),
            (new(320, 395), Row(320, 90)), (new(-620, -300), Row(320, 60)), (new(-230, 395), [new(325, 215), new(325 + Step, 215), new(325 + Step / 2, -150)]),
        ];
        // The function of each question gets found as false for the puzzle and true for the
        // reward, and returns the pieces for that state. A null among them stands for nobody
        // there, which Seen allows. Each question has its answer and two other words, hence the
        // three places per entry above. An eighth question without an eighth entry would run past
        // the end of places.
        var quiz = MissingWords.Ask(new NamedHere(), Place.Kitchen,
            new("Bear wants pancakes! He's asking millions of computers on the [internet].", "internet", "website, password", "The internet knows a million pancakes!", new(Place.Kitchen), found => Seen(
            [
                Shows(320, new(Place.Space), found ? [Pic(Internet, 320, 55, 400)] : []), found ? Stands("bear", -620, Pose.Cheer, size: 1.3f) : Stands("bear", -720, Pose.Type),
                // Each computer has some.
                .. found ? Around(6, 215).Select((at, i) => Group("computer", 320, 55, 0, 0, Pic("💻", 0, 0, 220), Pic("🥞", 0, 30, 110)).Moves(at.X * 1.9f + 320, at.Y * .8f + 55, .1f + i * .1f, .4f)) : [],
            ])),
            new("Where are the pancakes? Bear is starting to [search].", "search", "link, stranger", "Search for pancakes, and here they come!", new(Place.Kitchen, Mood.Evening), found => Seen(
            [
                Plank(-320, -140, 1190, 50), found ? Stands("bear", 620, Pose.Eat, "🥞", 1.3f) : Stands("bear", 680, Pose.UseATelescope, size: 1.2f),
                .. found ? InRows(6, 6, 190, 0, -320, 0).Select((at, i) => Pic("🥞", 1200, 300, 230).Moves(at.X, -20, .1f + i * .1f, .3f)) : [],
                // There are too many for the shelf.
                .. found ? InRows(5, 5, 232, 0, -320, 0).Select((at, i) => Pic("🥞", 1200, -100, 270).Moves(at.X, -280, .7f + i * .1f, .3f)) : [],
            ])),
            // The next page is a world of its own, which the kitchen covers until then.
            new("A blue word! Touch it, and the next page opens. It's a [link].", "link", "private, stranger", "Oh! This link leads to a hungry penguin.", new(Place.Snow, Mood.Evening), found => Seen(found
                ?
                [
                    Stands("bear", -650, Pose.Shoulders, size: 1.2f), Stands("owl", -250, Pose.Mouth, size: .95f),
                    Stands("🐧", 530, Pose.Eat, "🥞", 1.65f).Feels(Feeling.Yummy).Comes(.1f),
                ]
                :
                [
                    Landscape(new(Place.Kitchen, Mood.Evening), 1.3f, 0, 60), .. SideBySide(2, 1080).Select(x => Box(60 + x, -375, 44, 70, 10, "#B97F4A")), Plank(60, -330, 1190, 60),
                    Laptop(60, 110, 1040, Box(0, 0, 978, 593, 18, "#FFF3CF", "#FFD98F"), Text("pancakes", 180, 0, 92, 900, color: "#1C62F2", weight: 800), Box(0, 14, 760, 16, 8, "#1C62F2"),
                        Pic("🥞", -330, -145, 275), Pic("🥞", 330, -145, 275), Pic("🥞", -390, 215, 150), Pic("🥞", 390, 215, 150)),
                    Stands("bear", -725, Pose.Clap, size: 1.1f), Friend("owl", 60, Pose.Jump, .72f, -315),
                ])),
            new("A title, a picture and a recipe: Owl is reading a whole [website].", "website", "internet, password", "The website says: throw it high!", new(Place.Library, Mood.Evening), found => Seen(
            [
                OnWall(-320, 1190, [Box(-320, 130, 1140, 660, 26, "#FFF3CF", "#FFD98F"), .. found ? new[] { Text("Pancakes", 130, -320, 220, 700, color: "#2B63B8", weight: 800), Pic("🥞", -570, -10, 430).Floating(), AsOne(Enumerable.Range(0, 4).Select(i => Box(-150 - i % 2 * 30, 90 - i * 62, 290 - i % 2 * 60, 26, 13, "#C98A4B"))) } : []]),
                Stands("owl", 620, found ? Pose.Shoulders : Pose.Hold, found ? null : Recipe, 1.25f), found ? Pic("🥞", -570, -10, 300).Moves(620, 350, .1f, .6f) : null,
            ])),
            new("Bear is typing his secret word to open his computer. It's his [password].", "password", "search, link", "Don't look, Owl! A password is a secret.", new(Place.Bedroom, Mood.Night), found => Seen(
            [
                Shows(320, found ? new(Place.Kitchen) : new(Place.Night), found ? [Stack(300, -80, 4, 290), Stack(670, -80, 3, 290)] : []),
                found ? Stands("bear", -620, Pose.Hush, size: 1.25f) : Stands("bear", -720, Pose.Type), found ? Stands("owl", -210, Pose.Eyes, size: .95f).Feels(Feeling.Content).Comes(.1f) : null,
            ])),
            // Carl calls from his cave. Bear shuts the computer, and has his kitchen to himself.
            new("Who's that? Bear has never met him. He's a [stranger].", "stranger", "website, internet", "Bang! A stranger gets no pancakes.", new(Place.Kitchen, Mood.Evening), found => Seen(
            [
                found ? null : Friend("bear", -610, Pose.Stand, 1.05f, -225).Feels(Feeling.Surprised), Plank(-620, -285, 690, 44), .. SideBySide(2, 560).Select(x => Box(x - 620, -345, 40, 90, 10, "#B97F4A")),
                .. found
                    ? new[] { Stands("bear", 60, Pose.Eat, "🥞", 1.15f).Feels(Feeling.Yummy), Stack(560, -270, 4, 330), Box(-620, -240, 620, 44, 18, "#C3CEDF", "#97A6BF"), Box(-620, 140, 600, 36, 16, "#3D4457", "#2A3042").Moves(-620, -202, .1f, .2f), Hat(-620, -150).Comes(.3f) }
                    : [Plank(320, -140, 1190, 50), Laptop(-620, -60, 540, Group("cave", 0, 0, 506, 306, new Mask { Radius = 18 }, Landscape(Place.Cave, .35f), Pic("🧤", -80, -30, 220).Wobbles(14, .2f).Wobbles(14, .9f), Text("?", 230, 110, 0, 200, color: Color.White, weight: 800)))],
            ])),
            // The pictures hold on to the fridge.
            new("Bear's own recipe! Nobody else may read it. It's [private].", "private", "internet, search", "It's private, Owl. But you may eat it!", new(Place.Kitchen, Mood.Evening), found => Seen(
            [
                Box(325 + Step / 2, 60, 800, 920, 50, "#BFE9E4", "#7FC4BE"), Box(325 + Step / 2, -320, 800, 12, 0, "#5FA8A2"), Box(150, 60, 26, 200, 13, Color.White),
                Stands("bear", -660, Pose.Hold, RecipeBook, 1.1f), found ? Stack(325 + Step / 2, -225, 5, 360) : null,
                Stands("owl", -170, found ? Pose.Eat : Pose.Beg, found ? "🥞" : null),
            ])));
        var part = quiz.Get<PlaceByPlace>()!;
        // Index pairs each page with its number from 0, which picks the entry in places.
        foreach (var (i, page) in part.targetObjs.Index())
        {
            var (gap, words) = places[i];
            // Homes are recognised by the start of their name and paired with the places in child
            // order. Zip stops at the shorter list, so a fourth home would stay where it was. Page
            // 2 has its pictures in a column and needs the small ones.
            foreach (var (home, at) in page.Children.Where(child => child.Name.StartsWith("home of ")).Zip(words)) (home.Position, home.Size) = (at, i == 2 ? new(Small, Small) : new(Large, Large));
            // The names count from 1, the loop from 0.
            var slot = page[$"picture {i + 1}"];
            (slot.Position, slot.Size) = (gap, new(1100, 170));
            // The slot itself has just been moved, so the gap and the word inside it go back to
            // its origin; an old offset would be added to the new place.
            slot["gap"].Position = slot["right"]["word"].Position = default;
            slot.WithPictures([.. Words.Select(word => (word.Text, word.Picture))]);
        }
        // Each is a large picture with its word below.
        foreach (var (i, card) in part.dragItemList.Index())
        {
            // Cards are numbered through the whole quiz, three to a page, so i / 3 is the page:
            // cards 6, 7 and 8 give 2, the column. This must agree with the size of the homes
            // above.
            var size = i / 3 == 2 ? Small : Large;
            card.Size = new(size, size);
            var text = card["face"]["text"];
            (text.AnchorMin, text.AnchorMax, text.Position, text.Size) = (new(.5f, 0), new(.5f, 0), new(0, size / 7), new(size - 20, size / 4));
            // Lettering follows the card: 63 on a large one, about 47 on a small one.
            text.Get<Label>()!.FontSize = size * .18f;
            // The picture is raised by .12 of the card to leave the word its strip, and hangs on
            // the face so that it travels with the card.
            card["face"].Add(Pic(PictureOf(card.Name), 0, size * .12f, size * .72f));
        }
        return quiz;
    }

    /// <summary>All that is left of Carl.</summary>
    static Node Hat(float x, float y) => AsOne(Box(x, y + 85, 230, 180, 70, "#8085A8", "#5A5E80"), Box(x, y + 32, 236, 40, 8, "#3D4160"), Oval(x, y, 430, 70, "#8085A8", "#5A5E80"));

    /// <summary>
    /// Step leaves 24 between large pictures. The column sets its small ones 273 apart, which
    /// leaves 11, so a larger Small soon makes them touch.
    /// </summary>
    const float Large = 350, Step = 374, Small = 262;

    /// <summary>A whole place on the screen on the wall.</summary>
    static Node Shows(float x, Backdrop place, params IEnumerable<Node> seen) =>
        OnWall(x, 1190, [Group("shown", x, 130, 1140, 660, new Mask { Radius = 26 }, Landscape(place, .65f)), .. seen]);

    /// <summary>
    /// Spaces the points evenly on a circle, starting on the right: with 6 and 215 the first is
    /// (215, 0), the second about (108, 186). A count of 0 gives no points, and nothing is divided.
    /// </summary>
    static IEnumerable<Vector2> Around(int count, float far) => Enumerable.Range(0, count).Select(i => far * new Vector2(MathF.Cos(i * MathF.Tau / count), MathF.Sin(i * MathF.Tau / count)));
}
