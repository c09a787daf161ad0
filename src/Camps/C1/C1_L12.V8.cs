/*
 * Builds a game of dragging buckets of paint to pale animals, fruit and vegetables. Two numberings
 * meet here: buckets are numbered by the things table, slots by the colours table, and colourOf
 * leads from a thing to its colour. FewDrops is given the buckets, the slots, the order of colours
 * and the positions for four buckets and three slots. The lines, the landscapes and that order run
 * in step, eleven of each, and the finished scene is wrapped with a counter and a closing page.
 */
namespace Kestova.Camps;

// Buckets hang on a rope. Three at a time wait for their colours, and Pip gets some of each.
public sealed partial class C1_L12
{
    public Node V8()
    {
        var part = new C1_L12_V8 { isTutorial = true };
        (Sprite Pale, Sprite Painted, float Size)[] things =
        [
            ("washed black cat gasps", "black cat laughs", 540), (muddyDog, Does("white dog", "laughs"), 550), ("washed pig gasps", "pig laughs", 550), ("washed gray horse gasps", "gray horse laughs", 590), ("washed brown cow gasps", "brown cow laughs", 590),
            ("washed frog sits", "frog laughs", 500), ("washed 🐳", "🐳", 480), ("washed chick sits", "chick laughs", 500), ("washed 🍓", "🍓", 420), ("washed 🥕", "🥕", 430),
        ];
        (string Name, Color Colour)[] colours =
        [
            ("yellow", Color.Yellow), ("blue", Color.Blue), ("red", "#E5303F"), ("grey", "#A9B4C4"), ("green", Color.Green),
            ("pink", "#FF9CC0"), ("black", "#2E3445"), ("orange", Color.Orange), ("white", Color.White), ("brown", "#8A5A3C"),
        ];
        // Each bucket belongs to one of them.
        int[] colourOf = [6, 8, 5, 3, 9, 4, 1, 0, 2, 7];
        // Bucket i carries the colour of thing i: bucket 8 is for the strawberry, colourOf[8] is
        // 2, and so its paint is red.
        part.itemsList = [.. things.Select((_, i) => Group($"item {i}", 0, 0, 210, 200,
            new Shape { Color = Color.Clear },
            new DraggableItem { itemIdx = i },
            Bucket(colours[colourOf[i]].Colour)))];
        // Slots go by colour, so the thing is found by looking backwards through colourOf: slot 2
        // is red, 2 stands at index 8, and things[8] is the strawberry. Each colour must occur
        // exactly once in colourOf; a missing one would give -1 and fail on the lookup.
        part.slotsList = [.. colours.Select((_, i) =>
        {
            var (pale, painted, size) = things[Array.IndexOf(colourOf, i)];
            // Half the size minus 250 sets every lower edge at -250, whatever the size: 540 gives
            // 20. The whale is put 90 lower, at -100, where the swell of its beach covers its
            // lower edge.
            var middle = size / 2 - (painted.Name == "🐳" ? 340 : 250);
            var waits = AsOne(
                Oval(0, -222, size * .5f, 40, "#2B244038"),
                Group("pale", 0, middle, size, size, new Picture(pale) { Touchable = false }));
            // The filled picture names waits in Instead, so the shadow and the pale picture give
            // way together when the painted one appears.
            return Group($"slot {i}", 0, 0, size, size * .9f,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                // All stand on the ground.
                waits,
                Later(Group("filled", 0, 0, size, size, new Instead { of = waits }, new PopUp(),
                    Paint(colours[i].Colour, 0, -225, size * .95f, 150),
                    Pic(painted, 0, middle, size).Floating().Bobs(0, 70, .1f).Bobs(0, 70, .8f)))).Sized(1.05f);
        })];
        (string Line, Backdrop Where)[] asked =
        [
            ("Look! The strawberry is red.", new(Place.Garden)),
            ("Who is grey? It's the horse!", new(Place.Mountains)),
            ("White, white, white! Here comes the dog.", new(Place.Beach, Mood.Evening)),
            ("The whale is blue. Splash!", new(Place.Beach)),
            ("Ribbit! The frog is green.", new(Place.River)),
            ("The chick is yellow, like Pip!", new(Place.Farm)),
            ("Crunch! The carrot is orange.", new(Place.Meadow)),
            ("Oink! Paint the pig pink.", new(Place.Farm, Mood.Evening)),
            ("Is the strawberry blue? No, it's red!", new(Place.Garden, Mood.Evening)),
            ("Oh no, the cow is white! Paint it brown.", new(Place.Hills, Mood.Evening)),
            ("Meow! The cat is black.", new(Place.Street, Mood.Night)),
        ];
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[8], part.slotsList[2]);
        // Each bucket gets a parent of its own. This list is in the order of things, and FewDrops
        // below gets it rearranged by colour, so that Homes[2] holds the red bucket, just as
        // slotsList[2] is the red slot.
        Node[] homes = [.. part.itemsList.Select((item, i) => Group($"home of item {i}", 0, 0, 210, 200, item))];
        Vector2[] dirty = [new(-805, -130), new(-715, -200), new(-770, 140), new(-830, -210), new(-700, -110), new(-765, -250), new(-680, -10), new(-855, -10), new(-760, -170), new(-790, -345)];
        // Colour numbers, one for each line in asked: 2 is red for the strawberry, 3 grey for the
        // horse. Red comes twice because the strawberry is asked about twice. The tutorial's
        // bucket 8 and slot 2 are the pair for the first entry and must change with it.
        int[] order = [2, 3, 8, 1, 4, 0, 7, 5, 2, 9, 6];
        // The splashes on Pip are tied to answers 1 to 10, and (i * 3 + 3) % 10 runs through 3, 6,
        // 9, 2, 5, 8, 1, 4, 7, 0, so each colour lands once. Questions away from the beach get an
        // empty node instead of a swell, which keeps one node per question.
        return On(Place.Farm, WithCounter(Scene(part,
        [
            new FewDrops
            {
                // By the places where they belong: whoever stands there has a bucket, and one is left over.
                Homes = [.. colours.Select((_, i) => homes[Array.IndexOf(colourOf, i)])],
                Places = part.slotsList,
                Things = order,
                Goals = order,
                ThingsAt = [new(-430, 265), new(-110, 255), new(210, 255), new(530, 265)],
                PlacesAt = [new(-290, -85), new(205, -85), new(700, -85)],
            },
            WithEachQuestion(asked.Select(a => Landscape(a.Where, 1.3f, 0, 60))),
            Friend("pip", -760, Pose.Hold, 1.15f, -380, "🖌️"),
            .. dirty.Select((at, i) => AsOne(new WithAnswer { Answer = i + 1 }, C1_L04.Splash(at.X, at.Y, 110, colours[(i * 3 + 3) % 10].Colour))),
            .. part.slotsList,
            WithEachQuestion(asked.Select(a => a.Where.Place == Place.Beach ? Stretched("scenery/swell", 0, -385, 1980, 330) : AsOne())),
            Cord("#B98552", 14, new(-1000, 430), new(-430, 395), new(50, 380), new(530, 395), new(1000, 430)),
            .. homes,
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Finger(),
        ]), part, Page(Place.Farm,
            Pic("black cat laughs", -740, -150, 400), Pic("gray horse laughs", -420, -100, 520), Pic("pig laughs", -60, -170, 400), Pic(Does("white dog", "laughs"), 270, -170, 400), Pic("brown cow laughs", 640, -110, 520),
            BlackCloud(1300, 330).Sized(.7f).Moves(120, 330, .3f, 2.5f)))
            .Ends("fox", "Hooray! Oh no! The black cloud!"));

        // Drawn from back to front: the paint is 26 narrower and 22 lower than the rim, so a
        // border of 13 and 11 stays visible around it. The handle comes last and starts near the
        // rim's ends.
        static Node Bucket(Color paint) => AsOne(
            Flat("bucket", 0, -24, 170, 140, paint.Darker(.08f), 34),
            Pill("rim", 0, 44, 200, 70, "#C9D6E6"),
            Pill("paint", 0, 44, 174, 48, paint),
            Cord("#B98552", 9, new(-90, 50), new(0, 130), new(90, 50)));
    }
}
