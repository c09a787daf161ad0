/*
 * Draws a four-legged friend in layers, where what is drawn later covers what came before: the
 * tail first, then the far paws, the trunk and the near paws, and at last the arms that belong in
 * front. DrawBehind, DrawAnimal and DrawPawsInFront take the gliding bones from Moving, fit them
 * to the breed with Place, and draw between Stand and RestoreToCount. Points count upwards while
 * the canvas counts downwards, so y is negated at the moment of drawing. A colour with alpha 0
 * means that the breed has none there.
 */
using SkiaSharp;

namespace Kestova.Lessons;

// Who goes on four legs: a body from chest to tail, in its own fur.
public sealed partial class Actor
{
    /// <summary>
    /// Round is the radius of the trunk's two balls and Thick the width of a limb, both for a breed
    /// whose Stout is 1.
    /// </summary>
    const float Round = 61, Thick = 48;

    // Once to each side while it breathes in, and while it speaks.
    float Wag => MathF.Sin(breath * 2 * MathF.PI) * 10 + nod * 6;

    static Color Shade(Color color) => color.Darker(.1f).Mix("#7B4FA0", .2f);

    void DrawBehind(SKCanvas canvas, Breed breed)
    {
        var b = Moving;
        // Asleep, a tail with a brush lies over the body, so DrawPawsInFront draws it instead.
        if (Pose == Pose.Sleep) return;
        var ground = Stand(canvas, b);
        DrawTail(canvas, breed, b);
        canvas.RestoreToCount(ground);
    }

    void DrawTail(SKCanvas canvas, Breed breed, Bones b)
    {
        // The root scales with Stout and the body's roundness just as the trunk's radius does, so
        // the tail stays attached while the body swells.
        var (root, color) = (breed.Place(b.Spine.End) + new Vector2(Round * .72f, 12) * breed.Stout * b.Round, breed.Tail.A > 0 ? breed.Tail : breed.Fur);
        // Without a brush the tail is a ball in the tip's colour; it returns before the rotation
        // and so doesn't wag.
        if (breed.Brush == 0)
        {
            Ink.Oval(canvas, root.X + 8, -root.Y - 4, 25, 24, breed.Tip.Lighter(.2f), Shade(breed.Tip));
            return;
        }
        var (bend, tip) = (breed.Place(b.Tail.Bend), breed.Place(b.Tail.End));
        canvas.Save();
        // Turning about the root keeps that end on the body while the tip swings.
        canvas.RotateDegrees(Wag, root.X, -root.Y);
        // Hoofed animals let the tail hang whatever the pose says. The tip stays at 24 or higher:
        // a root at 100 would give 16, and gets 24.
        if (breed.HasHooves) (bend, tip) = (root + new Vector2(44, 6), new(root.X + 34, Math.Max(24, root.Y - 84)));
        Curve(canvas, root, bend, tip, breed.Brush * (1 + (b.Round - 1) * .8f), color, cloth: Prints.Fur);
        if (breed.Tip.A > 0) Ink.Oval(canvas, tip.X, -tip.Y, Math.Max(17, breed.Brush * .56f), Math.Max(22, breed.Brush * .64f), breed.Tip.Lighter(.1f), Shade(breed.Tip));
        canvas.Restore();
    }

    void DrawAnimal(SKCanvas canvas, Breed breed)
    {
        var (b, look) = (Moving, Shown);
        Put(canvas, m => m.Behind);
        var ground = Stand(canvas, b);
        var (chest, back) = (breed.Place(b.Spine.Bend), breed.Place(b.Spine.End));
        var isWoolly = breed.Coat == Coat.Wool;
        DrawPaw(canvas, breed, b.FarLeg, back + new Vector2(30, -14), isFar: true);
        // An arm whose layer is Front is left to DrawPawsInFront, so it isn't drawn twice.
        if (look.Far != Layer.Front) DrawPaw(canvas, breed, b.FarArm, chest + new Vector2(24, -14), isFar: true);
        // Wool covers the tops of the near paws, so they come before the trunk; on other coats
        // they lie over it.
        if (isWoolly) DrawNearPaws();
        DrawTrunk(canvas, breed, chest, back, Round * breed.Stout * b.Round);
        if (!isWoolly) DrawNearPaws();
        canvas.RestoreToCount(ground);
        Put(canvas, m => m.OverBody);

        void DrawNearPaws()
        {
            DrawPaw(canvas, breed, b.NearLeg, back + new Vector2(-8, -14), grows: true);
            // Who sits or lies has the leg folded.
            if (look.Legs == Layer.Front && !isWoolly) DrawThigh(canvas, breed, back);
            if (look.Near != Layer.Front) DrawPaw(canvas, breed, b.NearArm, chest + new Vector2(-20, -14));
        }
    }

    // It grows out of the back.
    static void DrawThigh(SKCanvas canvas, Breed breed, Vector2 back)
    {
        // Legs without a colour of their own start the fading transparent, so that no edge shows
        // against the back.
        var (fur, wide, high) = (breed.Legs.A > 0 ? breed.Legs : breed.Fur, 49 * breed.Stout, 54 * breed.Stout);
        using var paint = new SKPaint { IsAntialias = true, Shader = Ink.Fading(-back.Y + 12 - high, -back.Y + 12 + high, breed.Legs.A > 0 ? fur : fur.Fade(0), Shade(fur), fur.Lighter(.1f)) };
        canvas.DrawOval(back.X - 2, -back.Y + 12, wide, high, paint);
        paint.Shader = Prints.Fur;
        canvas.DrawOval(back.X - 2, -back.Y + 12, wide * .9f, high * .9f, paint);
    }

    void DrawPawsInFront(SKCanvas canvas, Breed breed)
    {
        var (b, look) = (Moving, Shown);
        var ground = Stand(canvas, b);
        var chest = breed.Place(b.Spine.Bend);
        if (look.Far == Layer.Front) DrawPaw(canvas, breed, b.FarArm, chest + new Vector2(30, -14));
        if (look.Near == Layer.Front) DrawPaw(canvas, breed, b.NearArm, chest + new Vector2(-30, -14));
        if (Pose == Pose.Sleep && breed.Brush > 0) DrawTail(canvas, breed, b);
        canvas.RestoreToCount(ground);
    }

    static void DrawPaw(SKCanvas canvas, Breed breed, Limb leg, Vector2 from, bool isFar = false, bool grows = false)
    {
        // Only x of the paw is fitted to the breed; its height stays the pose's own.
        var (bend, end) = (breed.Place(leg.Bend), breed.Place(leg.End) with { Y = leg.End.Y });
        var (fur, paw) = (breed.Legs.A > 0 ? breed.Legs : breed.Fur, breed.Paws.A > 0 ? breed.Paws : breed.Legs.A > 0 ? breed.Legs : breed.Fur);
        if (isFar) (fur, paw) = (Shade(fur), Shade(paw));
        // Limbs take on just .6 of the breed's stoutness: Stout 1.5 gives 48 * 1.3 = 62.4.
        var thick = Thick * (1 + (breed.Stout - 1) * .6f);
        Curve(canvas, from, bend, end + new Vector2(0, 6), thick, fur, isArm: grows && breed.Legs.A == 0, Prints.Fur);
        if (breed.HasHooves) Ink.Oval(canvas, end.X - 2, -end.Y + 6, thick * .56f, 15, paw.Lighter(.16f), paw);
        else
        {
            Ink.Oval(canvas, end.X - 7, -end.Y + 2, thick * .68f, 18, paw.Lighter(.24f), Shade(paw));
            if (isFar) return;
            foreach (var toe in new[] { -18, -4 }) Ink.Bow(canvas, new(end.X + toe, -end.Y + 3), new(end.X + toe - 2, -end.Y + 9), new(end.X + toe, -end.Y + 15), 3.5f, Shade(paw).Darker(.1f));
        }
    }

    static readonly Color light = Color.White.Fade(.24f), dusk = ((Color)"#6A3FA0").Fade(.26f);

    // Two balls and what is between them, lit from above.
    static void DrawTrunk(SKCanvas canvas, Breed breed, Vector2 chest, Vector2 back, float radius)
    {
        // Chest and back must be apart, since a vector of length zero can't be normalized.
        var along = Vector2.Normalize(back - chest);
        // With the back to the right of the chest, along is (1, 0) and across is (0, radius), so
        // up = 1 is the line of the back.
        var across = new Vector2(-along.Y, along.X) * radius;
        // From 0 at the chest to 1, and from -1 at the belly to 1.
        Vector2 At(float far, float up) => Vector2.Lerp(chest, back, far) + across * up;

        using var builder = new SKPathBuilder();
        void Ball(Vector2 at, float size) => builder.AddOval(new(at.X - size, -at.Y - size, at.X + size, -at.Y + size));
        Ball(chest, radius);
        Ball(back, radius);
        // These corners run the same way round as the balls. The winding fill then keeps overlaps
        // filled, where the opposite order would cut holes.
        builder.AddPoly([.. new[] { At(0, 1), At(1, 1), At(1, -1), At(0, -1) }.Select(c => new SKPoint(c.X, -c.Y))], true);
        if (breed.Coat == Coat.Wool)
            foreach (var turn in Enumerable.Range(0, 14).Select(i => i * MathF.Tau / 14))
            {
                // The curls sit on an ellipse about the trunk's middle. With radius 61 and 120
                // between chest and back, the outermost is 61 + 60 - 6 = 115 away.
                var curl = At(.5f, MathF.Sin(turn)) + along * MathF.Cos(turn) * (radius + Vector2.Distance(chest, back) / 2 - 6);
                // A curl of radius 27 is held at 30 or higher, so the fleece ends at least 3 above
                // zero.
                Ball(curl with { Y = Math.Max(30, curl.Y) }, 27);
            }
        using var shape = builder.Detach();
        canvas.Save();
        // From here to Restore the outline cuts everything off, so belly, marks and light may
        // reach beyond it.
        canvas.ClipPath(shape, antialias: true);
        canvas.DrawColor(breed.Fur);
        var low = At(.35f, -1.05f);
        Ink.Oval(canvas, low.X, -low.Y, 92 * breed.Long, 30, breed.Belly);
        Ink.Oval(canvas, chest.X + 4, -chest.Y + 10, 32, 50, breed.Belly);
        DrawCoat(canvas, breed, At);
        var (top, bottom) = (-Math.Max(chest.Y, back.Y) - radius, -Math.Min(chest.Y, back.Y) + radius);
        using var sun = new SKPaint { Shader = Ink.Fading(top, bottom, light, dusk, Color.Clear) };
        // Light and fur go over the coat, so that the marks are shaded with the body.
        canvas.DrawPaint(sun);
        sun.Shader = Prints.Fur;
        canvas.DrawPaint(sun);
        canvas.Restore();
    }

    /// <summary>
    /// Places are given in the trunk's own measure through at, so marks follow its tilt and length.
    /// Values beyond 0 to 1 run over the rim, where DrawTrunk's clip trims them. A coat without a
    /// case stays plain.
    /// </summary>
    static void DrawCoat(SKCanvas canvas, Breed breed, Func<float, float, Vector2> at)
    {
        void Spot(float far, float up, float wide, float high)
        {
            var middle = at(far, up);
            Ink.Oval(canvas, middle.X, -middle.Y, wide, high, breed.Marks);
        }
        switch (breed.Coat)
        {
            case Coat.Stripes:
                foreach (var far in new[] { .1f, .42f, .74f, 1.06f })
                {
                    // A stripe starts outside the back at 1.1, bows towards the tail and ends at
                    // .2, above the belly.
                    var (from, by, to) = (at(far, 1.1f), at(far + .1f, .7f), at(far + .02f, .2f));
                    Ink.Bow(canvas, new(from.X, -from.Y), new(by.X, -by.Y), new(to.X, -to.Y), 15, breed.Marks);
                }
                break;
            case Coat.Patches:
                Spot(.34f, .72f, 34, 30);
                Spot(.5f, .5f, 26, 24);
                Spot(1.02f, .3f, 32, 26);
                Spot(1.2f, .02f, 26, 26);
                Spot(.62f, -.8f, 26, 22);
                break;
            case Coat.Saddle:
                Spot(.68f, .9f, 62, 46);
                break;
            case Coat.Band:
                Spot(.02f, 0, 46, 90);
                break;
            case Coat.Wool:
                foreach (var (far, up) in new[] { (.1f, .5f), (.5f, .62f), (.9f, .5f), (.3f, 0), (.72f, .04f), (1.1f, -.1f), (.5f, -.5f) })
                {
                    var curl = at(far, up);
                    Ink.Bow(canvas, new(curl.X - 13, -curl.Y), new(curl.X, -curl.Y + 18), new(curl.X + 13, -curl.Y), 6, ((Color)"#C9BEDD").Fade(.7f));
                }
                break;
        }
    }
}
