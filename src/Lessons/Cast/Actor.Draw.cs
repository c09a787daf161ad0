using SkiaSharp;

namespace Kestova.Lessons;

// How a figure is painted: soft shapes, lit from above, in the measures of Bones.
public sealed partial class Actor
{
    const float Sleeve = 42, Leg = 54, Chin = 252, Hip = 128;

    /// <summary>How large an animal without arms and clothes is.</summary>
    const float AsItIs = 460;

    // However far a deed reaches, and whatever stands around it.
    static readonly SKRect anywhere = SKRect.Create(-9999, -9999, 19998, 19998);

    // A figure that stands still is painted once: only heads move while friends listen, blink and breathe.
    readonly StillPicture stillBody = new(), stillHead = new(), stillFront = new();

    bool IsStill => glide >= 1 && !isWalking && !isActing;

    void Forget()
    {
        foreach (var still in new[] { stillBody, stillHead, stillFront }) still.Forget();
    }

    protected override bool IsAlive => true;

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        var depth = canvas.Save();
        // One faded figure, and not many faded shapes over each other.
        if (opacity < 1)
        {
            using var faint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * opacity)) };
            canvas.SaveLayer(faint);
        }
        var scale = box.Height / Tall;
        canvas.Translate(box.MidX, box.Bottom);
        if (Face is not { } face)
        {
            DrawWhole(canvas, scale);
            canvas.RestoreToCount(depth);
            return;
        }
        canvas.Scale(FacesRight ? -scale : scale, scale);
        if (Deep > 0)
        {
            canvas.ClipRect(new(-900, -1200, 900, 0));
            canvas.Translate(0, Deep);
        }
        var look = (Pose, Meets, IsAtThing, Holds, Front, Shirt, Trousers, Shoes, OtherShoe, Who, Clothes, Hands, taken, Left, Full);
        DrawShadow(canvas, scale);
        var dry = canvas.Save();
        if (!IsUnderWater && Shown.Surface is [var water]) canvas.ClipRect(new(-900, -1200, 900, 40 - water.A.Y));
        if (IsStill) stillBody.Draw(canvas, look, anywhere, c => DrawBody(c, face));
        else DrawBody(canvas, face);
        var below = LeanOver(canvas);
        PlaceHead(canvas, bones);
        DrawStillHead(canvas, face);
        canvas.RestoreToCount(below);
        if (IsStill) stillFront.Draw(canvas, look, anywhere, DrawFront);
        else DrawFront(canvas);
        canvas.RestoreToCount(dry);
        Put(canvas, m => m.Surface);
        canvas.RestoreToCount(depth);
    }

    bool IsUnderWater => Node?.Get<GroundShadow>()?.IsUnderWater == true;

    /// <summary>Puts a friend into a picture of one's own, for a card or a poster. It stands on the lower edge of the box, which is as high as the friend, and may wear one colour from neck to toe, such as its fur.</summary>
    public static void Paint(SKCanvas canvas, SKRect box, string who, Pose pose = Pose.Stand, Sprite? holds = null, Feeling feeling = Feeling.None, bool isAsleep = false, Color? clothes = null) =>
        new Actor { Who = who, Pose = pose, Holds = holds, Feeling = feeling, IsAsleep = isAsleep, Shirt = clothes, Trousers = clothes, Shoes = clothes }.PaintOnce(canvas, box);

    /// <summary>In the moment that tells best what it does, unless another one is given.</summary>
    internal void PaintOnce(SKCanvas canvas, SKRect box, Moment? moment = null)
    {
        was = now = moment ?? first.Telling;
        (bones, glide, mouth, taken) = (Goal, 1, now.Speaks ? .7f : 0, now.Takes ? 1 : 0);
        Draw(canvas, box, 1);
        Forget();
    }

    // Whoever rolls has none that rolls along. On cards there is no node.
    void DrawShadow(SKCanvas canvas, float scale)
    {
        if (!Shown.HasShadow || MathF.Abs(Node?.Angle ?? 0) >= 45) return;
        var (strength, below) = Node?.Get<GroundShadow>()?.UnderFeet ?? (1, 0);
        if (strength > 0) GroundShadow.Paint(canvas, Moving.At.X + Moving.Shadow, 6 + below / scale, Shown.Covers, strength);
    }

    /// <summary>No ground is below its feet.</summary>
    internal bool Floats => Formed.Find(Who)?.Floats == true;

    // A whole animal or thing hops and squeaks as it is.
    void DrawWhole(SKCanvas canvas, float scale)
    {
        if (Node?.Get<GroundShadow>() is null && !Floats) GroundShadow.Paint(canvas, 0, 6, 210 * scale);
        canvas.Scale(FacesRight ? -1 : 1, 1);
        canvas.RotateDegrees(nod * 3);
        canvas.Scale(1 - mouth * .03f, 1 + mouth * .05f + breath * .015f);
        canvas.Scale(scale);
        if (Formed.Find(Who) is { } formed) formed.Paint(canvas, new(Pose, Mien, isMoving, Node is null ? 0 : World.Time, mouth > .3f, isBlinking), Holds, Wears);
        else Put(canvas, Role.Head, 0, -AsItIs * .46f, AsItIs);
    }

    protected override (Sprite? Picture, SKRect Place) Whole(SKRect box)
    {
        var size = AsItIs * box.Height / Tall;
        return Face is null ? (Role.Head, SKRect.Create(box.MidX - size / 2, box.Bottom - size * .96f, size, size)) : default;
    }

    static void Put(SKCanvas canvas, Sprite? sprite, float x, float y, float size) => sprite?.Paint(canvas, SKRect.Create(x - size / 2, y - size / 2, size, size));

    // Where the whole figure is, and within it the upper body. Both return what ends it.
    static int Stand(SKCanvas canvas, Bones b)
    {
        var before = canvas.Save();
        canvas.Translate(b.At.X, -b.At.Y);
        canvas.Scale(b.Size);
        canvas.RotateDegrees(-b.Turn, 0, -200);
        return before;
    }

    int LeanOver(SKCanvas canvas) => LeanOver(canvas, Moving);

    static int LeanOver(SKCanvas canvas, Bones b)
    {
        var before = Stand(canvas, b);
        canvas.Translate(0, -b.Lift);
        canvas.RotateDegrees(-b.Lean, 0, -Hip);
        return before;
    }

    Bones Moving => UnderTheSky(isWalking ? bones.Walking(swings: Pose == Pose.Stand, phase) : bones);

    // Who leaps only leaps so high that the head is still seen.
    Bones UnderTheSky(Bones b)
    {
        if (b.At.Y <= 0 || Node is null) return b;
        float HeightOf(float up) => Node.FromHere(new Vector2(0, Node.Corner.Y + up * Node.Height)).Y;
        var free = (World.Height - HeightOf(1)) / Math.Max(1, HeightOf(1) - HeightOf(0)) * Tall;
        return free > b.At.Y || free < -Chin / 2 ? b : b with { At = b.At with { Y = Math.Max(0, free) } };
    }

    void DrawBody(SKCanvas canvas, Face face)
    {
        var (b, look) = (Moving, Shown);
        Put(canvas, m => m.Behind);

        var ground = LeanOver(canvas);
        if (Role.Tail.A > 0 && look.HasTail) DrawTail(canvas);
        DrawArms(canvas, b, Layer.Back);
        canvas.RestoreToCount(ground);

        if (look.Legs != Layer.Front) DrawLeg(canvas, b, isNear: false);
        if (look.Legs == Layer.Back) DrawLeg(canvas, b, isNear: true);
        Put(canvas, m => m.Seat);

        LeanOver(canvas);
        DrawTorso(canvas, face, Top);
        DrawCoatAndScarf(canvas);
        canvas.RestoreToCount(ground);

        if (look.Legs == Layer.Front) DrawLeg(canvas, b, isNear: false);
        if (look.Legs != Layer.Back) DrawLeg(canvas, b, isNear: true);
        Put(canvas, m => m.OverBody);

        LeanOver(canvas);
        DrawArms(canvas, b, Layer.Around, hands: false);
        Put(canvas, m => m.Chest);
        DrawArms(canvas, b, Layer.Around, sleeves: false);
        DrawArms(canvas, b, Layer.Mid);
        Put(canvas, Coat?.Collar, 0, -190, 300);
        canvas.RestoreToCount(ground);
    }

    // What lies before the head: a camera, arms that wave or think, soap bubbles.
    void DrawFront(SKCanvas canvas)
    {
        var ground = LeanOver(canvas);
        canvas.Save();
        canvas.Translate(Face?.Seen(0, -80).X ?? 0, 0);
        Put(canvas, m => m.BeforeFace);
        canvas.Restore();
        DrawArms(canvas, Moving, Layer.Front);
        canvas.RestoreToCount(ground);
        Put(canvas, m => m.InFront);
    }

    // Things glide with their deed.
    void Put(SKCanvas canvas, Func<Moment, Prop[]> layer)
    {
        var (props, others, share) = Share < .5f ? (layer(was), layer(now), Share) : (layer(now), layer(was), 1 - Share);
        for (var i = 0; i < props.Length; i++)
            Put(canvas, share > 0 && i < others.Length ? props[i].Toward(others[i], share) : props[i]);
    }

    void Put(SKCanvas canvas, Prop prop)
    {
        if (prop.IsForCards && Node is not null || prop.Kind == "water" && IsUnderWater) return;
        // Nobody snores with open eyes.
        if (prop.Picture?.Name == "💤" && Feels is Feeling.Surprised or Feeling.Scared or Feeling.Angry or Feeling.Sad) return;
        if (IsAtThing && (prop.MayStandThere || prop.IsOwn && Holds is null)) return;
        if (prop.IsOwn) prop = prop with { Picture = Holds ?? prop.Picture, Taken = Math.Min(taken, Bitten), Left = Remains };
        if (prop.IsOwn && Bites.IsDish(prop.Picture))
        {
            if (prop.Kind == "crumbs") return;
            prop = prop with { Taken = 0 };
        }
        canvas.Save();
        // Torches point where their owner looks. Letters don't turn over: pictures of our own, such as a passport, may bear some, and so do snores.
        if (FacesRight && (prop.Picture?.Name == "💤" || prop.IsOwn && prop.Grip?.IsByHandle != true && Pose is not (Pose.Eat or Pose.Drink) && Holds?.Name is [>= 'a' and <= 'z', ..])) canvas.Scale(-1, 1, prop.A.X, 0);
        prop.Draw(canvas, prop, Role);
        canvas.Restore();
    }

    void DrawArms(SKCanvas canvas, Bones b, Layer layer, bool sleeves = true, bool hands = true)
    {
        var (look, shirt, hand) = (Shown, Sleeves, Hand);
        // An arm behind the body is in the shade.
        var shade = layer == Layer.Back ? .06f : 0;
        // Uniforms may be broader there, and fur lies on the shoulders.
        var aside = Role.Uniform is { HasEpaulettes: true } or { Coat: not null } ? 80 : 62;
        var high = Coat is null ? 246 : 216;
        if (look.Far == layer) DrawArm(b.FarArm, new(aside, high), shirt.Darker(.08f + shade), m => m.InFarHand);
        if (look.Near == layer) DrawArm(b.NearArm, new(-aside, high), shirt.Darker(.05f + shade), m => m.InNearHand);

        void DrawArm(Limb arm, Vector2 shoulder, Color sleeve, Func<Moment, Prop[]> held)
        {
            if (sleeves)
            {
                if (layer != Layer.Back) DrawShadowOf(canvas, arm, shoulder);
                if (Clothes.HasFlag(Clothes.TShirt))
                {
                    Curve(canvas, shoulder, arm.Bend, arm.End, Sleeve - 4, hand.Darker(.05f + shade));
                    // Its sleeve goes along with the first half of the arm.
                    const float half = .45f;
                    var bend = Vector2.Lerp(shoulder, arm.Bend, half);
                    Curve(canvas, shoulder, bend, Vector2.Lerp(bend, Vector2.Lerp(arm.Bend, arm.End, half), half), Sleeve + 8, sleeve, isArm: true);
                }
                else Curve(canvas, shoulder, arm.Bend, arm.End, Sleeve, sleeve, isArm: Role.Uniform is not { HasEpaulettes: true }, IsKnitted && !Clothes.HasFlag(Clothes.Coat) ? Prints.Wool(canvas) : null);
                if (Print != Print.None && !Clothes.HasFlag(Clothes.TShirt)) Cuff(canvas, arm, Sleeve, 6, sleeve.Lighter(.18f));
                if (Coat is not null && arm.End + Vector2.Normalize(arm.Bend - arm.End) * 18 is var fur) Ink.Oval(canvas, fur.X, -fur.Y, 29, 29, Color.White, "#D6CFEA");
                if (Role.Uniform is { HasEpaulettes: true } uniform && Shirt is null) DrawEpaulette(canvas, uniform, shoulder);
            }
            if (!hands) return;
            canvas.Save();
            canvas.Translate(arm.End.X, -arm.End.Y);
            Put(canvas, held);
            if (Holds is not null && shoulder.X < 0 && !look.HasOwn) Put(canvas, ShowsOff ? heldUp : inHand);
            canvas.Restore();
            // Fingers are stretched where a hand is raised and empty.
            var isFist = held(now).Length > 0 || shoulder.X < 0 && Holds is not null || arm.End.Y < 200;
            // Before a face the finger stands upright, however the arm comes.
            if (Pose is Pose.Nose or Pose.Hush) arm = arm with { Bend = arm.End with { Y = 0 } };
            HandsAndShoes.Hand(canvas, arm, hand.Darker(shade), isFist ? "white fist" : Pose is Pose.Point or Pose.PointUp or Pose.Count or Pose.Nose or Pose.Hush ? "white finger" : "white hand");
        }
    }

    // On the chest.
    void DrawShadowOf(SKCanvas canvas, Limb arm, Vector2 shoulder)
    {
        var down = new Vector2(3, -9);
        canvas.Save();
        canvas.ClipPath(Prints.Shape(Cut), antialias: true);
        Roll.Draw(canvas, shoulder + down, arm.Bend + down, arm.End + down, share => (Sleeve + 12, ((Color)"#3A1F5C").Fade(Math.Min(.22f, share * .5f))));
        canvas.Restore();
    }

    // Sleeves begin under the shoulders of a coat.
    void DrawEpaulette(SKCanvas canvas, Uniform uniform, Vector2 shoulder)
    {
        canvas.Save();
        if (shoulder.X < 0) canvas.Scale(-1, 1);
        canvas.ClipPath(Ink.Shape("M 46 -206 V -250 L 80 -254 L 90 -286 H 114 V -206 Z"), antialias: true);
        if (shoulder.X < 0) canvas.Scale(-1, 1);
        canvas.Translate(0, -Chin);
        uniform.Paint(canvas, Who);
        canvas.Restore();
    }

    // A band around a sleeve or a trouser leg, so far from its end.
    static void Cuff(SKCanvas canvas, Limb limb, float thick, float far, Color color)
    {
        var back = Vector2.Normalize(limb.Bend - limb.End);
        var (from, to) = (limb.End + back * far, limb.End + back * (far + 5));
        Roll.Draw(canvas, from, (from + to) / 2, to, _ => (thick + 4, color), pieces: 1);
    }

    (Sprite Body, Sprite Collar)? Coat => Shirt is null ? Role.Uniform?.Coat : null;

    // Who has one colour from neck to toe wears only fur.
    Print Print => IsInPyjamas ? Print.Stripes : Clothes.HasFlag(Clothes.TShirt) ? Print.Plain : IsBathing || Shirt is not null && Shirt == Trousers ? Print.None : Role.Print;

    /// <summary>Who wears no dress has a jumper and jeans.</summary>
    bool IsKnitted => !Role.HasSkirt && !IsInPyjamas && Print != Print.None;

    static readonly Prop inHand = Prop.InHand(150), heldUp = Prop.InHand(220);

    void DrawLeg(SKCanvas canvas, Bones b, bool isNear)
    {
        var ground = Stand(canvas, b);
        var leg = isNear ? b.NearLeg : b.FarLeg;
        // Who sits shows the knees.
        var hip = Shown.Legs == Layer.Front ? new Vector2(50, Hip - 10) : new(32, Hip);
        var color = IsInPyjamas ? night : IsBathing ? Role.Skin : Trousers ?? (HasBareLegs ? Role.Skin : Role.Trousers);
        Vector2 root = new(isNear ? -hip.X : hip.X, hip.Y + b.Lift), foot = leg.End + new Vector2(0, 7);
        // Their thighs point at us.
        var knee = Shown.Legs == Layer.Front ? 16 : 0;
        Roll.Draw(canvas, root, leg.Bend, foot, share => (Leg + knee * (1 - share), color), IsKnitted && !HasBareLegs ? Prints.Denim(canvas) : null);
        if ((IsKnitted && !HasBareLegs || IsInPyjamas) && Shown.Legs == Layer.Back) Cuff(canvas, leg, Leg, 30, color.Lighter(.1f));
        // Who stands on nothing lets the toes hang.
        canvas.RotateDegrees(-Math.Clamp(b.Turn - 45, 0, 45), leg.End.X, -leg.End.Y);
        if (!isNear && Clothes.HasFlag(Clothes.OneShoe)) HandsAndShoes.Foot(canvas, leg.End, Role.Skin);
        else if (!DrawOnLeg(canvas, leg, root)) HandsAndShoes.Shoe(canvas, leg.End, (isNear ? null : OtherShoe) ?? Shoes ?? Role.Shoes);
        canvas.RestoreToCount(ground);
    }

    Cut Cut => !HasSkirt ? Cut.Jumper : Shown is { IsShort: false, Legs: Layer.Back } ? Cut.Dress : Cut.Blouse;

    void DrawTorso(SKCanvas canvas, Face face, Color color)
    {
        var path = Prints.Shape(Cut);
        using var paint = Ink.Fill(color);
        canvas.DrawPath(path, paint);
        paint.Shader = Prints.On(canvas, Print, Cut);
        canvas.DrawPath(path, paint);
        if (Coat is { } coat) Put(canvas, coat.Body, 0, -190, 300);
        else if (Role.Uniform is { Print: Print.None } uniform && Shirt is null)
        {
            // Who has clothes for work wears them, unless told otherwise.
            canvas.Save();
            canvas.ClipPath(path, antialias: true);
            canvas.Translate(0, -Chin);
            uniform.Paint(canvas, Who);
            canvas.Restore();
        }
        if (Full > 0)
        {
            // What was knitted for a slim fox is stretched now.
            var tummy = new SKSize(88 + 66 * Full, 70 + 78 * Full);
            var round = SKRect.Create(-tummy.Width, -166 - tummy.Height, 2 * tummy.Width, 2 * tummy.Height);
            (paint.Shader, paint.Color) = (null, color);
            canvas.DrawOval(round, paint);
            paint.Shader = Prints.On(canvas, Print, Role.HasSkirt ? Cut.Blouse : Cut.Jumper, SKRect.Inflate(round, tummy.Width * .32f, tummy.Height * .26f));
            canvas.DrawOval(round, paint);
        }
        Put(canvas, Front, 0, -195, 240);
    }

    void DrawTail(SKCanvas canvas)
    {
        Vector2 root = new(70, 122), way = bones.Tail.End - bones.Tail.Bend;
        // A bushy one has a tip of its own.
        if (Role.Tip.A == 0) Curve(canvas, root, bones.Tail.Bend, bones.Tail.End, 22, Role.Tail);
        else Roll.Draw(canvas, root, bones.Tail.Bend, bones.Tail.End + Vector2.Normalize(way) * 12, at => (26 + 40 * MathF.Sin(MathF.Pow(at, 1.3f) * 2.7f), at > .7f ? Role.Tip : Role.Tail), Prints.Fur(canvas));
    }

    static void Curve(SKCanvas canvas, Vector2 from, Vector2 by, Vector2 to, float thick, Color color, bool isArm = false, SKShader? cloth = null) =>
        // An arm grows out of its shoulder, without a seam.
        Roll.Draw(canvas, from, by, to, share => (thick, isArm && share < .12f ? color.Fade(share * 8) : color), cloth);

    // The head goes with the body, nods, shakes and breathes. Its chin is at 0, 0 then.
    void PlaceHead(SKCanvas canvas, Bones b)
    {
        canvas.Translate(b.Head.X, -b.Head.Y - breath * 3);
        canvas.RotateDegrees(-b.Nod, 0, -365);
        // It turns about the neck.
        canvas.RotateDegrees(nod * 2.2f + MathF.Sin(shake * 12) * shake * 9, 0, -270);
        canvas.Translate(0, -Chin);
    }

    void DrawPicture(SKCanvas canvas, Face face) => Put(canvas, Role.Head, (.5f - face.Middle) * face.Size, face.Y(.5f), face.Size);
}
