using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Where the ground of a room can be walked on.
public static class NavMeshHelper
{
    const float MaxCheckDistance = 1000;
    /// Nearer to the ground is on it.
    const float OnSurfaceDistance = 0.25f;

    /// The nearest one; the point itself where there is no ground at all.
    public static Vector3 GetPointOnNavMesh(Vector3 point)
    {
        Walking.Nearest(point, out var nearest, MaxCheckDistance);
        return nearest;
    }

    public static float DistanceToNavMesh(Vector3 point) => Walking.Distance(point);
    public static bool OnSurface(Vector3 point) => DistanceToNavMesh(point) < OnSurfaceDistance;

    /// Goes straight ahead in steps until the ground ends, and gives the point of the ground nearest to there.
    public static Vector3 GetPredictionTarget(Vector3 currentPosition, float distance, Vector3 direction, float predictionAccuracyMeter)
    {
        float steps = distance / predictionAccuracyMeter;
        var candidate = currentPosition;
        if (steps > 1)
        {
            float length = direction.Length();
            var step = length <= 1e-5f ? Vector3.Zero : direction * (distance / steps / length);
            int i = 1;
            do
                candidate = currentPosition + step * i;
            while (OnSurface(candidate) && ++i < steps);
        }
        return GetPointOnNavMesh(candidate);
    }
}
